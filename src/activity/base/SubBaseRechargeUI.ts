import { SN } from '../../boot/SN';
import type { GoalLine } from '../../common/claim/GoalLine';
import { fontTag } from '../../common/uiRichText';
import type { Button, Label } from '../../platform/ui/controls';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { act } from './act';
import { BaseRechargeItem_IR } from './BaseRechargeItem_IR';
import { ClaimTab } from './ClaimTab';
import { LimitActivityMgr } from './LimitActivityMgr';

export const AMOUNT_COLOR = '078F01';

/** Rewards for what is recharged during a limit activity; who has not reached a row is led to the recharge panel. */
export const limitRecharge = (activityId: number): GoalLine => ({
  ids: () => LimitActivityMgr.ins().getConfigIds(activityId),
  state(id) {
    if (LimitActivityMgr.ins().isGetRechargeReward(activityId, id)) return 'taken';
    return LimitActivityMgr.ins().canGetRechargeReward(activityId, id) ? 'ready' : 'locked';
  },
  reward: (id) => LimitActivityMgr.ins().getConfigReward(activityId, id),
  text: (id) => LimitActivityMgr.ins().getConfigRewardDesc(activityId, id),
  claim: (id) => act(activityId).claim(id),
  below: VipUtil.openRechargeUI,
  weights: { locked: 100_000, taken: 10_000_000 },
});

/** A page with targets for recharging. Its skin has one of the two ways to the recharge panel. */
export abstract class SubBaseRechargeUI<Data = void> extends ClaimTab<Data> {
  declare totalDesLabel: Label;
  declare goRechargeLabel?: Label;
  declare goRechargeBtn?: Button;

  protected override getSkinName(): string {
    return 'subBaseRechargeUISkin';
  }
  protected override getItemIR(): new () => BaseRechargeItem_IR {
    return BaseRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'target_act_item';
  }
  protected getTargetRMB(): number {
    return LimitActivityMgr.ins().getRechargeRmb(this.activityId);
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goRechargeLabel, () => this.onLink(), false);
    this.bindTap(this.goRechargeBtn, VipUtil.openRechargeUI);
  }
  /** Called for a tap on the linked label. */
  protected onLink(): void {
    VipUtil.openRechargeUI();
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshTotalRechargeNum();
  }
  protected refreshTotalRechargeNum(): void {
    const amount = fontTag(AMOUNT_COLOR, this.getTargetRMB() + SN.GS('yuan'));
    this.totalDesLabel.htmlText = SN.GS('festival_totalrecharge_rmb').replace('PARAM1', amount);
  }
}
