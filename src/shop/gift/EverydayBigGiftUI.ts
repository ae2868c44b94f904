import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { Activity_EverydayBigGift } from '../../ids/activities';
import { NetMsg_ACTIVITY_onDailyBigGiftRwd } from '../../ids/netMessages';
import { everydayBigGift } from './dayGifts';
import { DayGiftUI } from './DayGiftUI';

export class EverydayBigGiftUI extends DayGiftUI {
  readonly pskinName = 'everydayBigGiftUISkin';
  protected readonly line = everydayBigGift;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onDailyBigGiftRwd];

  protected getEndTime(): number {
    return KaifuActivityMgr.ins().getActivityEndTime(Activity_EverydayBigGift);
  }
}
