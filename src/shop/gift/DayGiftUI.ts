import type { ActivityHandle } from '../../activity/base/act';
import { leaveWith } from '../../activity/base/leaveWith';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { GoalLine } from '../../common/claim/GoalLine';
import { showClaim } from '../../common/claim/showClaim';
import { BagCfg } from '../../common/item/BagCfg';
import { CommonRewardItem1_IR, type RewardEntry } from '../../common/item/rewardCells';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { VipUtil } from '../recharge/VipUtil';

/** The gift of the day for who has recharged enough today. */
export abstract class DayGiftUI extends PanelUILayer {
  declare bgComp: BgComp;
  declare rmbLabel: Label;
  /** The prize on show, for which players take the gift. */
  declare iconImg: Image;
  declare nameLabel: Label;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare rechargeBtn: Button;
  declare hasDrawImg: Image;
  declare dotImg: Image;
  declare timeTickLabel: Label;
  private readonly rewards = new ArrayCollection<RewardEntry>();
  /** The line with the gift; it has one row at most. */
  protected abstract readonly line: GoalLine;
  /** The ids of the replies to a claim. */
  protected abstract override readonly redrawsOn: readonly number[];
  protected abstract readonly activity: ActivityHandle;
  /** Server seconds. */
  protected getEndTime(): number {
    return this.activity.endTime();
  }

  /** Today's gift, 0 for none. */
  protected get giftId(): number {
    return this.line.ids()[0] ?? 0;
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, this.activity);
    this.bindTap(this.drawBtn, () => this.line.claim(this.giftId)());
    this.bindTap(this.rechargeBtn, VipUtil.openRechargeUI);
    const layout = new TileLayout({ requestedColumnCount: 3, horizontalGap: 18, verticalGap: 12 });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: CommonRewardItem1_IR, irsn: 'reward_item27', layout });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_RECHARGE_RechargeRmbNty, () => this.refresh());
  }

  protected override refresh(): void {
    this.refreshReward();
    this.refreshDrawGrp();
    this.countdown(this.timeTickLabel, () => this.getEndTime(), toCountDownTimeStr_Detail);
  }
  protected refreshReward(): void {
    const reward = this.giftId ? this.line.reward(this.giftId) : [];
    const headline = reward[0]?.[0];
    this.rmbLabel.text = RechargeMgr.ins().getDailyRmb() + SN.GS('yuan');
    this.iconImg.source = headline ? BagCfg.ins().getItemIconUrl(headline) : '';
    this.nameLabel.text = headline ? BagCfg.ins().getItemName(headline) : '';
    this.rewards.source = [...reward];
  }
  private refreshDrawGrp(): void {
    const state = this.giftId ? this.line.state(this.giftId) : 'locked';
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, notYet: this.rechargeBtn, dot: this.dotImg }, state);
  }
}
