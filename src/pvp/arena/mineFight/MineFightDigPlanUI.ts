/*
 * Offers the dig plans that a mine's team can take and sends the chosen one to the server. The
 * panel builds its rows once, from MineFightUtil, and each row looks its plan up in the tables by
 * id. A tap checks the team and then requests the plan.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { toTimeHMS } from '../../../common/timeTexts';
import { MINUTE } from '../../../common/timeUnits';
import { LocalMsg_MINEFIGHT_DigRewardDrawn } from '../../../ids/localMessages';
import { NetMsg_MINEFIGHT_SelectPlan } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { showRankReward } from '../rewardRow';
import { MineFightCfg } from './MineFightCfg';
import { MineFightMgr } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';
import { Mine_Xiantong } from './mineKinds';

interface PlanRow {
  index: number;
  type: number;
  mine: number;
  id: number;
}

/** How long a mine's team shall dig. */
export class MineFightDigPlanUI extends PanelUILayer<{ type: number; mine: number } | void> {
  readonly pskinName = 'mineFightDigPlanUISkin';
  declare bgComp: BgComp;
  declare planScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The panel can be opened without data; it then shows the first mine, index 0, of the default
    // kind.
    const { type, mine } = this.data ?? { type: Mine_Xiantong, mine: 0 };
    const rows = MineFightUtil.plansOf(type, mine).map((id, index) => ({ index, type, mine, id }));
    this.bindList(this.planScroller, { dp: new ArrayCollection(rows), ir: MineFightDigPlanItem_IR, irsn: 'mineFightDigPlan_item' });
  }
  protected override regLocalMsgHdlrs(): void {
    // The rows are built only once, so the panel closes when a reward is drawn and doesn't go on
    // with the old list.
    this.addLocalMsgListener(LocalMsg_MINEFIGHT_DigRewardDrawn, () => this.close());
  }
}

export class MineFightDigPlanItem_IR extends PanelRow<PlanRow> {
  declare timeLabel: Label;
  declare planBtn: Button;
  declare rewardScroller: Scroller;

  protected override onUIComplete(): void {
    this.bindTap(this.planBtn, () => this.start());
  }
  override dataChanged(): void {
    const plan = MineFightCfg.ins().getDigPlanById(this.data.id);
    this.planBtn.label = plan?.desc ?? '';
    // The table holds minutes, so a plan with 90 is shown as an hour and a half. A missing row
    // counts as 0.
    this.timeLabel.text = toTimeHMS((plan?.cost_times ?? 0) * MINUTE);
    showRankReward(this.rewardScroller, plan?.display_reward ?? []);
  }
  private start(): void {
    const { type, mine, id } = this.data;
    const plan = MineFightCfg.ins().getDigPlanById(id)?.plan;
    // The team is checked here too, since a panel opened without data has not come through the
    // check in the mine panel.
    if (!MineFightMgr.ins().getMineInTeamByType(type, mine, true).length) return SN.AMTK('minefight_please_setting_digteam_key');
    // The server gets the plan's number, not the id of the table row. Several rows, one for each
    // power, can share a plan. Without a row nothing is sent.
    if (plan) this.requestOnce(NetMsg_MINEFIGHT_SelectPlan, { type, index: mine, plan });
  }
}
