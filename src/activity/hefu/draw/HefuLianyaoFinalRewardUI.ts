/*
 * Shows the final reward of the refining pot with its button, and below it the goals for refining
 * values. Activity and plan are fixed when the panel is built, while refresh reads progress from
 * HefuLianyaoMgr again after each personal push. A tap only calls takeFinal; the button gives way
 * once the manager lists the reward as taken.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { Activity_HefuLianyao } from '../../../ids/activities';
import { NetMsg_UPDATE_LianYaoHuPersonalNty } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { HefuLianyaoCfg } from './HefuLianyaoCfg';
import { HefuLianyaoItem_IR } from './HefuLianyaoItem_IR';
import { HefuLianyaoMgr } from './HefuLianyaoMgr';
import { takeFinal } from './LianyaoGoalCell';

/**
 * Has to match the number of cells in HefuLianyaoItem_IR, which shows one row; with more, the
 * surplus goals would have no cell.
 */
const GOALS_A_ROW = 4;

/** The reward for who draws most often from the refining pot, and below it those on the way. */
export class HefuLianyaoFinalRewardUI extends PanelUILayer<{ activityId?: number } | void> {
  readonly pskinName = 'hefuLianyaoFinalRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_UPDATE_LianYaoHuPersonalNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  declare goalScroller: Scroller;
  /** Draws made, of those that it takes. */
  declare countLabel: Label;
  declare getBtn: Button;
  declare hasDrawImg: Image;
  private readonly goals = new ArrayCollection<{ ids: readonly number[] }>();
  /**
   * Opened without data, the panel shows the merged server's own pot. This field must stay above
   * plan, which reads it while the fields are being set.
   */
  private readonly activityId = this.data?.activityId ?? Activity_HefuLianyao;
  private readonly plan = act(this.activityId).plan();

  private get finalId(): number {
    return HefuLianyaoCfg.ins().getFinalRewardId(this.plan, this.activityId);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.addDotImg(this.getBtn);
    this.bindTap(this.getBtn, () => takeFinal(this.finalId));
    this.bindList(this.goalScroller, { dp: this.goals, ir: HefuLianyaoItem_IR, irsn: 'hefu_lianyao_item' });
  }
  protected override refresh(): void {
    const { finalId: id, plan, activityId } = this;
    const cfg = HefuLianyaoCfg.ins();
    const mgr = HefuLianyaoMgr.ins();
    rewardStrip(this.rewardScroller, cfg.getFinalReward(id), { irsn: 'reward_item04', gap: 8 });
    // Reads 30/50 after 30 of 50 draws. Without a final reward the count needed would be Infinity,
    // so the label stays empty.
    this.countLabel.text = id ? `${mgr.getCount()}/${cfg.getFinalCount(id)}` : '';
    // With too few draws the button shows but is disabled; with enough it is enabled and has a
    // dot; once the reward is taken, the image replaces it.
    this.getBtn.visible = !mgr.hasDrawBigReward(id);
    this.hasDrawImg.visible = mgr.hasDrawBigReward(id);
    this.getBtn.enabled = mgr.canDrawBigReward(id);
    this.switchDotImg(this.getBtn, mgr.canDrawBigReward(id));
    // Sorted with the lowest need first, on which the row relies: it takes its last goal as the
    // full length of the bar.
    const goals = cfg.getTargetRewardIds(plan, activityId);
    // The index at which each row starts: 10 goals give 3 rows, from 0, 4 and 8, and the last
    // holds only two ids. No goals give no rows.
    const rows = Array.from({ length: Math.ceil(goals.length / GOALS_A_ROW) }, (_, row) => row * GOALS_A_ROW);
    this.goals.replaceAll(rows.map((from) => ({ ids: goals.slice(from, from + GOALS_A_ROW) })));
  }
}
