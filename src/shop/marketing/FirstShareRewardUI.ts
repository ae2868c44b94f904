/*
 * Shows the first-share gift beside a model from the config. Sharing leads to a complete request,
 * and the server's activity push, not the tap itself, turns the state from 'locked' to 'ready'.
 * Claiming sends the get request with the same type and closes the panel.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type { ClaimState } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { showcase } from '../../common/model/showcase';
import { AuxType_mount } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import type { Button, Group } from '../../platform/ui/controls';
import { H5Activity_FirstShare } from './activities';
import { MarketingActivityCfg } from './MarketingActivityCfg';
import { MarketingActivityMgr } from './MarketingActivityMgr';
import { giftState, MarketingGiftUI } from './MarketingGiftUI';
import { shareThen } from './shareThen';

/**
 * Both requests must carry the type that MarketingActivityMgr looks up for isFirstShare and
 * isDrawFirstShareGift, or the panel would wait for another activity's entry.
 */
const type = H5Activity_FirstShare;

/** The gift for sharing the game for the first time. */
export class FirstShareRewardUI extends MarketingGiftUI {
  readonly pskinName = 'firstShareRewardUISkin';
  declare mcGrp: Group;
  declare shareBtn: Button;
  protected override readonly redrawsOn = [Net.NetMsg_H5ACTIVITY_onH5ActivityNty];
  protected override get reward(): RewardList {
    return MarketingActivityCfg.ins().getFirstShareReward(1);
  }
  protected override get state(): ClaimState {
    return giftState(MarketingActivityMgr.ins().isFirstShare(), MarketingActivityMgr.ins().isDrawFirstShareGift());
  }
  protected override get todo(): Button {
    return this.shareBtn;
  }
  protected override claim(): void {
    this.claimAndClose(Net.NetMsg_H5ACTIVITY_H5ActivityGet, { type });
  }

  protected override initCommon(): void {
    super.initCommon();
    const cfg = MarketingActivityCfg.ins();
    // The table's offset counts upwards while y grows downwards, hence the minus: 20 in the table
    // gives y = -20. The mount flag follows from the model's name containing 'mount'.
    showcase(
      this.mcGrp,
      { model: cfg.getFirstShareModel(1) },
      { y: -cfg.getFirstShareYOffset(1), mount: cfg.getFirstShareModelFirstType(1) === AuxType_mount },
    );
    // The request is sent from the callback of shareThen, not at the tap, and touches no field of
    // the panel.
    this.bindTap(this.shareBtn, () => shareThen(() => NetMsgHdlr.ins().requestMsg(Net.NetMsg_H5ACTIVITY_H5ActivityComplete, { type })));
  }
  protected override regDots(): void {
    this.regDot(Badge.FirstShareRewardDraw, this.drawBtn);
  }
}
