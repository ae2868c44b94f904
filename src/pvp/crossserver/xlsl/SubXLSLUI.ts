/*
 * Shows the schedule and rewards of the event once on opening, and lets the role into its first
 * map. The texts and rewards come from config, so nothing here is redrawn later. Whether the role
 * may enter is checked at the tap, against the state of that moment.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { toWeekStr } from '../../../common/dateTexts';
import { CommonRewardItem1_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { Activity_KuafuXLSL } from '../../../ids/activities';
import { Panel_XLSLEnterUI, Panel_XLSLRewardViewUI, Panel_XLSLScoreRankUI } from '../../../ids/panels';
import { PlayActState_Closed, PlayActState_Running } from '../../../ids/playActStates';
import { Scene_XLSL1 } from '../../../ids/scenes';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { ActivityHallUtil } from '../../../task/play/ActivityHallUtil';
import { intoScene } from '../../../task/play/playActivities';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../../../task/play/PlayActivityUtil';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import { RankType_LastMatch } from './rankTypes';
import { XLSLCfg } from './XLSLCfg';
import { XLSLMgr } from './XLSLMgr';

export class XLSLRewardItem_IR extends CommonRewardItem1_IR {}

/** When the event and its finals run, what they bring, and the way in. */
export class SubXLSLUI extends PanelUILayer {
  readonly pskinName = 'subXLSLUISkin';
  declare detailLabel1: Label;
  declare detailLabel2: Label;
  declare rewardScroller: Scroller;
  declare enterBtn: Button;
  declare rankViewLabel: Label;
  declare rewardViewLabel: Label;

  protected override initCommon(): void {
    this.showTimes();
    // Only row 1 of the reward view table is shown here.
    rewardStrip(this.rewardScroller, XLSLCfg.ins().getRewardView(1), { ir: XLSLRewardItem_IR, irsn: 'reward_item19', gap: 10, centre: [5, 84, 10] });
    this.bindTap(this.enterBtn, () => this.enter());
    this.bindLink(this.rankViewLabel, () => openPanel(Panel_XLSLScoreRankUI, { rankType: RankType_LastMatch }), false);
    this.bindLink(this.rewardViewLabel, () => openPanel(Panel_XLSLRewardViewUI), false);
  }
  private showTimes(): void {
    const cfg = PlayActivityCfg.ins();
    const id = Activity_KuafuXLSL;
    this.detailLabel1.text = `${ActivityHallUtil.getWeekStr(id)} ${cfg.getStartTimeStr(id)}-${cfg.getCloseTimeStr(id)}`;
    // An event without a final week gets an empty second line instead of a range with no day.
    const finals = cfg.getFinalWeek(id);
    this.detailLabel2.text = finals ? `${SN.GS(toWeekStr(finals))} ${cfg.getFinalStartTimeStr(id)}-${cfg.getFinalCloseTimeStr(id)}` : '';
  }
  private enter(): void {
    const refusal = refusalKey();
    // A refusal shows its text and stops here, so the panel stays open and no scene change is
    // started.
    if (refusal) return SN.AMTK(refusal);
    UILayerMgr.ins().releaseUILayerById(Panel_XLSLEnterUI);
    // intoScene returns a function, as a tap handler would need; the second pair of brackets runs
    // it at once.
    intoScene(Scene_XLSL1)();
  }
}

/** The text that tells why the role can't go there now. */
function refusalKey(): string | undefined {
  // The order decides which reason is told when several hold: a role that may not take part hears
  // that first, even if the event is closed.
  if (!XLSLMgr.ins().isCanTotal()) return 'xlsl_you_can_not_join_total_game';
  const state = PlayActivityUtil.getActivityState(Activity_KuafuXLSL);
  if (state === PlayActState_Closed) return 'common_activity_close';
  // Closed was handled above, so this covers every other state that isn't running.
  if (state !== PlayActState_Running) return 'xlsl_no_open';
  // Reached only while the event runs; undefined means that nothing stands in the way.
  return SceneUtil.isInGuildBossScene() ? 'guildboss_join_tip' : undefined;
}
