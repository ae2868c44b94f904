import { SN } from '../../boot/SN';
import type { GoalLine } from '../../common/claim/GoalLine';
import { underline } from '../../common/uiTouch';
import { Activity_KaifuContinuousRecharge } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { act } from '../base/act';
import { activityLine } from '../base/activityLine';
import { ClaimTab } from '../base/ClaimTab';
import { ContinuousRechargeCfg } from './ContinuousRechargeCfg';
import { KaifuActivityMgr } from './KaifuActivityMgr';

/** "（2/5）": the days of the streak that goes on, though the best one counts. */
export const streakText = (days: number | undefined, current: number): string =>
  `${SN.GS('kaifu_continuous_recharge_tip').replace('DAY', String(days ?? 0))}（${current}/${days ?? 0}）`;

/** Rewards for recharging on several days in a row. */
export const continuousRecharge: GoalLine = activityLine(act(Activity_KaifuContinuousRecharge), {
  ids: () => ContinuousRechargeCfg.ins().getAllIds(),
  have: () => KaifuActivityMgr.ins().getTopContinuousDay(),
  need: (id) => ContinuousRechargeCfg.ins().getDays(id),
  reward: (id) => ContinuousRechargeCfg.ins().getReward(id),
  text: (id) => streakText(ContinuousRechargeCfg.ins().getDays(id), KaifuActivityMgr.ins().getCurContinuousDay()),
  weights: { taken: 100000 },
});

export class SubContinuousRechargeUI extends ClaimTab {
  declare goRechargeLabel: Label;
  declare totalRechargeLabel: Label;
  protected readonly line: GoalLine = continuousRecharge;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
  ];

  protected override getSkinName(): string {
    return 'subContinuousRechargeUISkin';
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  protected override initCommon(): void {
    super.initCommon();
    underline(this.goRechargeLabel);
    this.bindTap(this.goRechargeLabel, VipUtil.openRechargeUI);
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshRechargeLabel();
  }
  protected refreshRechargeLabel(): void {
    this.totalRechargeLabel.text = KaifuActivityMgr.ins().getContinuousRmb() + SN.GS('yuan');
  }
}
