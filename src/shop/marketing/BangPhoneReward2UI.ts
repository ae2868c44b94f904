/*
 * Offers a reward for binding a phone, with a button that leads to the channel's binding page. The
 * channel knows the number and the server decides whether the phone counts as bound, so the panel
 * carries the news from one to the other every second. The server's push then redraws the panel
 * and changes the claim state.
 */
import { PlatformUtil } from '../../boot/PlatformUtil';
import type { ClaimState } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import type { Button } from '../../platform/ui/controls';
import { H5Activity_BangPhone } from './activities';
import { MarketingActivityCfg } from './MarketingActivityCfg';
import { MarketingActivityMgr } from './MarketingActivityMgr';
import { giftState, MarketingGiftUI } from './MarketingGiftUI';

/**
 * The same type goes into both the completion report and the claim, so the two requests speak of
 * the same activity.
 */
const type = H5Activity_BangPhone;

/** The gift for binding a phone. */
export class BangPhoneReward2UI extends MarketingGiftUI {
  readonly pskinName = 'bangPhoneReward2UISkin';
  /** To the channel's page where phones are bound. */
  declare goBtn: Button;
  protected override readonly redrawsOn = [Net.NetMsg_H5ACTIVITY_onH5ActivityNty];
  protected override get reward(): RewardList {
    return MarketingActivityCfg.ins().getBangPhoneReward(1);
  }
  protected override get state(): ClaimState {
    return giftState(MarketingActivityMgr.ins().isBangPhone(), MarketingActivityMgr.ins().isDrawBangPhoneGift());
  }
  protected override get todo(): undefined {
    return undefined;
  }
  protected override claim(): void {
    this.claimAndClose(Net.NetMsg_H5ACTIVITY_H5ActivityGet, { type });
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.goBtn, () => PlatformUtil.SDKOpenBindMobile());
  }
  protected override refresh(): void {
    super.refresh();
    // The way to the binding page is offered only while the gift is locked; once the phone is
    // bound there is nothing left to do there.
    this.goBtn.visible = this.state === 'locked';
  }
  /** The channel tells a phone's number when it likes, and the server may be slow to believe it. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    const mgr = MarketingActivityMgr.ins();
    // Each tick takes at most one step: without a number it asks the channel, and with one it
    // reports completion. The report is repeated until the manager shows the phone as bound or the
    // gift as drawn.
    if (!PlatformUtil.getMobile()) PlatformUtil.SDKCheckMobile();
    else if (!mgr.isBangPhone() && !mgr.isDrawBangPhoneGift()) this.requestMsg(Net.NetMsg_H5ACTIVITY_H5ActivityComplete, { type });
  }
  protected override regDots(): void {
    this.regDot(Badge.BangPhoneRewardDraw, this.drawBtn);
  }
}
