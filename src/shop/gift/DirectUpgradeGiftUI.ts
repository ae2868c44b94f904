import { act } from '../../activity/base/act';
import { NetTimer } from '../../app/NetTimer';
import { Activity_KaifuDirectUpgrade } from '../../ids/activities';
import { NetMsg_KAIFUACTIVITY_KaifuActivityGet } from '../../ids/netMessages';
import type { Image, Label } from '../../platform/ui/controls';
import { directUpgrade } from './dayGifts';
import { DayGiftUI } from './DayGiftUI';
import { DirectUpgradeCfg } from './DirectUpgradeCfg';

/** Each day another gift, which lifts a growth line by a whole stage. */
export class DirectUpgradeGiftUI extends DayGiftUI {
  readonly pskinName = 'directUpgradeGiftUISkin';
  declare titleImg: Image;
  declare worthLabel: Label;
  protected readonly activity = act(Activity_KaifuDirectUpgrade);
  protected readonly line = directUpgrade;
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_KaifuActivityGet];

  protected override getEndTime(): number {
    return NetTimer.ins().getNextDateServerTime();
  }
  protected override refreshReward(): void {
    super.refreshReward();
    this.titleImg.source = this.giftId ? DirectUpgradeCfg.ins().getTitleImgUrl(this.giftId) : '';
    this.worthLabel.text = String(DirectUpgradeCfg.ins().getWorth(this.giftId));
  }
}
