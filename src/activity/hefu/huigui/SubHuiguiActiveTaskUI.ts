/*
 * Shows the carnival as two lists: the day's tasks, which ClaimTab handles through `line`, and a
 * horizontal row of score rewards that this page adds itself. `initCommon` binds the second list
 * once to `scores`; `refresh` then only swaps its entries and rewrites the score text. The
 * carnival's push is named in `redrawsOn`, as it brings task counts, taken gifts and score
 * together.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { NetMsg_HUIGUIACTIVITY_onHuiguiKuanghuanNty } from '../../../ids/netMessages';
import { ArrayCollection, type Group, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { ClaimTab } from '../../base/ClaimTab';
import { HuiguiActiveTaskCfg } from './HuiguiActiveTaskCfg';
import { HuiguiActivityMgr } from './HuiguiActivityMgr';
import { huiguiScores, huiguiTasks } from './huiguiLines';

/** A task; it keeps its button, greyed, when its reward is taken. */
export class HuiguiActiveTaskItem_IR extends ClaimRow_IR {
  declare taskLabel: Label;
  declare descLabel: Label;
  declare scoreGrp: Group;
  declare scoreLabel: Label;
  /**
   * Typed as undefined because this row has no picture for a taken reward; the greyed button shows
   * that instead.
   */
  declare hasDrawImg?: undefined;

  protected override refresh(): void {
    // The base row draws the goal, the reward and the button; the name and score of the task are
    // added from the config by the id of the entry.
    super.refresh();
    this.taskLabel.text = HuiguiActiveTaskCfg.ins().getName(this.data.id);
    this.scoreLabel.text = String(HuiguiActiveTaskCfg.ins().getScore(this.data.id));
  }
}
/** What a score brings. */
export class HuiguiScoreReward_IR extends ClaimRow_IR {
  declare descLabel: Label;
}

/** A carnival: tasks bring rewards and score, and the score more rewards. */
export class SubHuiguiActiveTaskUI extends ClaimTab {
  declare scoreLabel: Label;
  declare scoreScroller: Scroller;
  protected readonly line = huiguiTasks;
  protected override readonly redrawsOn = [NetMsg_HUIGUIACTIVITY_onHuiguiKuanghuanNty];
  /**
   * One collection for the life of the page: the scroller is bound to this object, so it has to be
   * refilled and never replaced.
   */
  private readonly scores = new ArrayCollection<ClaimEntry>();

  protected get activityId(): number {
    return this.data.activityId;
  }
  protected override getSkinName(): string {
    return 'subHuiguiActiveTaskUISkin';
  }
  protected override getItemIR(): new () => HuiguiActiveTaskItem_IR {
    return HuiguiActiveTaskItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'huigui_activetask_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    const look = { ir: HuiguiScoreReward_IR, irsn: 'huigui_score_item', layout: new HorizontalLayout({ gap: 6 }) };
    // Binding needs the scroller from the skin, so it happens here and not in a field initializer.
    // The list is still empty until `refresh` fills it.
    this.bindList(this.scoreScroller, { dp: this.scores, ...look });
    // The rewards lie in one row, so vertical scrolling is switched off.
    this.scoreScroller.scrollPolicyV = 'off';
  }
  protected override refresh(): void {
    super.refresh();
    // Reads as score over highest goal, such as "30/100". The score isn't capped, so it can exceed
    // the second number.
    this.scoreLabel.text = `${HuiguiActivityMgr.ins().getRecScore()}/${HuiguiActiveTaskCfg.ins().getLastScore()}`;
    // Rebuilt in full on each refresh, so that reached and taken rewards follow the new state of
    // the manager.
    this.scores.replaceAll(claimRows(huiguiScores));
  }
}
