/*
 * Shows the log-in gifts as a claim list. The tab supplies the claim line, the skins and the
 * messages that redraw it, while each row adds the picture of its day and the name of its first
 * reward to what ClaimRow_IR draws.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { BagCfg } from '../../../common/item/BagCfg';
import { setGrey } from '../../../common/uiTouch';
import * as Net from '../../../ids/netMessages';
import type { Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { ClaimTab } from '../../base/ClaimTab';
import { loginGifts } from './giftLines';

/** The colour of the name below the first reward. */
const NAME_COLOUR = 0x8c5600;

export class LoginGiftItem_IR extends ClaimRow_IR {
  declare dayImg: Image;
  /** Says that the day has not come. */
  declare notYetImg: Image;

  protected override get notYet(): Image {
    return this.notYetImg;
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    // Done once when the skin is ready, as the grey look does not depend on the row's data.
    setGrey(this.notYetImg, true);
  }
  protected override refresh(): void {
    // The base row goes first, so that the settings for the name label below have the last word.
    super.refresh();
    this.dayImg.source = `resource/ui/meishuzi/123meishuzi${this.data.id}.png`;
    // An empty reward list gives the item id 0, which hides the name below.
    const [[itemId] = [0]] = this.rewardDatas;
    // There may be no cell for the first reward, and then there is no label to set.
    if (this.rewardItemList[0])
      withProps(this.rewardItemList[0].nameLabel, { visible: itemId > 0, text: BagCfg.ins().getItemName(itemId), textColor: NAME_COLOUR });
  }
}

/** A gift for each of the role's first eight days. */
export class LoginGiftUI extends ClaimTab<void> {
  declare bgComp?: BgComp;
  /** No activity: the gifts stay until everything is taken. */
  protected readonly activityId = 0;
  protected readonly line = loginGifts;
  /**
   * Redraws on the answer to a claim as well as on news about the gifts and about the role's age.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_CREATEACTIVITY_CreateLoginGiftGet,
    Net.NetMsg_CREATEACTIVITY_onCreateActivityInfoNty,
    Net.NetMsg_CREATEACTIVITY_onCreateTimeNty,
  ];

  protected override getSkinName(): string {
    return 'loginGiftUISkin';
  }
  protected override getItemIR(): new () => LoginGiftItem_IR {
    return LoginGiftItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'logingift_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
  }
}
