/*
 * Draws one page of a ladder of fights and starts the fight for the current stage. A subclass
 * supplies the table, the fight type, the progress and the push that reports a win. From the
 * progress, choose derives the stage on show and its page, and refresh draws everything from those
 * two. A won stage runs both again in that order, so the page turns by itself.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import { MonsterCfg } from '../../battle/MonsterCfg';
import { SN } from '../../boot/SN';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardAuxItem_IR } from '../../common/item/rewardCells';
import { rewardStrip } from '../../common/item/rewardStrip';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { showcase } from '../../common/model/showcase';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { LocalMsg_Battle_Start } from '../../ids/localMessages';
import { clamp } from '../../platform/math';
import { type Button, Component, type Group, type Image, type Label, type Parts, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { act } from './act';
import type { TabData } from './activityTabs';
import type { LadderTable } from './LadderTable';

/**
 * The tuple length of guanqiaCompList repeats this number; change both together, along with the
 * cells in the panel.
 */
export const STAGES_PER_PAGE = 5;
const NAME_SIZE = 16;
const BOSS_FRAME_RATE = 12;

/** One stage, with the prize for it. */
export class LadderCell extends Component {
  declare rewardComp: ItemCell;
  declare guanqiaLabel: Label;
  declare hasPassImg: Image;
  /** Marks the stage that the player looks at. */
  declare selImg?: Image;
}

/** The page of an activity in which the player fights his way up, five stages to a page. */
export abstract class LadderTab extends PanelUILayer<TabData> {
  declare guanqiaCompList: Parts<LadderCell, 5>;
  declare guanqiaBar: ProgressBar;
  declare rewardLabel1: Label;
  declare rewardLabel2: Label;
  declare mcGrp: Group;
  declare rewardScroller: Scroller;
  declare challengeBtn: Button;
  declare timeTickLabel: Label;
  /** The stage that the player fights; past the top the last one. */
  protected selIndex = 1;
  /**
   * The page on show, counted from 1. It is derived from selIndex in choose and should not be set
   * apart from it.
   */
  protected guanqiaIndex = 1;
  /**
   * The monster last drawn; 0 before the first one.
   */
  private monsterId = 0;

  /** One colour for the names of all prizes, in place of their qualities' colours. */
  protected readonly nameColor?: number;
  protected abstract readonly fightType: number;
  protected abstract get cfg(): LadderTable;
  /** The stage to fight next; those below it are passed. */
  protected abstract getCurLayer(): number;
  /** The push that tells of a won stage. */
  protected abstract readonly progressPush: number;

  protected override initCommon(): void {
    this.guanqiaBar.maximum = 100;
    if (this.guanqiaBar.labelDisplay) this.guanqiaBar.labelDisplay.visible = false;
    this.guanqiaCompList.forEach(({ rewardComp, hasPassImg }, i) => {
      // The stage is worked out at the tap, not at binding, so the same handlers stay right after
      // the page turns.
      for (const part of [rewardComp.iconImg, hasPassImg]) this.bindTap(part, () => this.onStageTab(this.firstStage + i), false);
    });
    // Reads selIndex at the tap too, and sends the table's guanqia_id rather than the stage
    // number.
    this.bindTap(this.challengeBtn, () => BattleUtil.challengeByHand(this.fightType, this.cfg.getGuanqiaId(this.selIndex)));
    // Has to settle stage and page before refresh draws from them.
    this.choose();
  }
  /**
   * Shows the prize's tip and leaves the chosen stage as it is; a subclass can do otherwise.
   */
  protected onStageTab(stage: number): void {
    loadCommonItemTip(this.cfg.getShowId(stage));
  }
  private choose(): void {
    // With 13 stages, a progress of 14 gives 13 and a progress of 0 gives 1. The inner maximum
    // keeps the upper bound at 1 for an empty table.
    this.selIndex = clamp(this.getCurLayer(), 1, Math.max(this.cfg.getMaxGuanqia(), 1));
    // Stages 1 to 5 give page 1, and stage 6 gives floor(5 / 5) + 1 = 2.
    this.guanqiaIndex = Math.floor((this.selIndex - 1) / STAGES_PER_PAGE) + 1;
  }
  /** Shows the next stage after one was won. */
  protected refreshGuanqiaId(): void {
    // The progress must already be updated when this runs, or the old stage is drawn again.
    this.choose();
    this.refresh();
  }

  protected override refresh(): void {
    this.rewardLabel1.text = this.cfg.getWriting1(this.selIndex);
    this.rewardLabel2.text = this.cfg.getWriting2(this.selIndex);
    this.refreshGuanqiaCompList();
    this.refreshMonster();
    rewardStrip(this.rewardScroller, this.cfg.getReward(this.selIndex), { irsn: 'reward_auxitem08', gap: 8, ir: RewardAuxItem_IR });
    this.challengeBtn.enabled = this.canChallenge();
    this.countdown(this.timeTickLabel, () => act(this.data.activityId).endTime(), toCountDownTimeStr_Long);
  }
  /**
   * Tests the raw progress, not the clamped selIndex: past the top the last stage stays on show,
   * but its button is off.
   */
  protected canChallenge(): boolean {
    const layer = this.getCurLayer();
    return layer > 0 && layer <= this.cfg.getMaxGuanqia();
  }
  private get firstStage(): number {
    // Page 3 begins at 5 * 2 + 1 = 11.
    return STAGES_PER_PAGE * (this.guanqiaIndex - 1) + 1;
  }
  private refreshGuanqiaCompList(): void {
    const layer = this.getCurLayer();
    const first = this.firstStage;
    this.guanqiaCompList.forEach((cell, i) => {
      const stage = first + i;
      // The last page may be short: with 12 stages, page 3 shows 11 and 12 and hides the other
      // three cells, which are then not filled.
      cell.visible = stage <= this.cfg.getMaxGuanqia();
      if (cell.visible) this.showStage(cell, stage, layer > stage);
    });
    // Counts the passed stages of this page, 20 points each: progress 8 on the page from 6 gives
    // 40. When a full last page is beaten, progress 11 still shows 6 to 10 and gives 100.
    this.guanqiaBar.value = (100 / STAGES_PER_PAGE) * clamp(layer - first, 0, STAGES_PER_PAGE);
  }
  private showStage({ rewardComp, guanqiaLabel, hasPassImg, selImg }: LadderCell, stage: number, passed: boolean): void {
    initRewardItem1(rewardComp, this.cfg.getShowId(stage), 1);
    rewardComp.nameLabel.size = NAME_SIZE;
    // Set after the cell is filled, so that it replaces the colour of the quality.
    if (this.nameColor !== undefined) rewardComp.nameLabel.textColor = this.nameColor;
    guanqiaLabel.text = this.getStageText(stage);
    show(stage === this.selIndex, selImg);
    hasPassImg.visible = passed;
  }
  protected getStageText(stage: number): string {
    return SN.GS('layer_num').replace('NUM', String(stage));
  }
  /** The figure is only built anew for another one. */
  private refreshMonster(): void {
    // The same monster returns early and keeps its figure. One without a resource key gets an
    // empty showcase, so that the previous figure does not stay.
    const monsterId = this.cfg.getMonsterId(this.selIndex);
    if (monsterId === this.monsterId) return;
    this.monsterId = monsterId;
    const key = MonsterCfg.ins().getResKey(monsterId);
    showcase(this.mcGrp, key ? { model: `${key}l` } : {}, { frameRate: BOSS_FRAME_RATE });
  }

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(this.progressPush, () => this.refreshGuanqiaId());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([this.fightType]));
  }
}
