/*
 * Shows the tasks of one chosen day, a strip of days to choose from, and four boxes for the total
 * of completed tasks. The strip holds the chosen day and the goal line is made from it, so there
 * is no second copy of the choice to keep in step. Messages lead to a refresh that draws rows,
 * days and boxes again from the managers.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import { RewardType_EightDayTarget } from '../../../common/reward/rewardKinds';
import { setGrey } from '../../../common/uiTouch';
import * as Net from '../../../ids/netMessages';
import { Panel_CommonRewardUI } from '../../../ids/panels';
import { clamp } from '../../../platform/math';
import type { Image, Label, Parts, ProgressBar, Scroller } from '../../../platform/ui/controls';
import { BoxCell } from '../../../pve/towerCells';
import { ClaimTab } from '../../base/ClaimTab';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { segmentValue } from '../../base/progress';
import { EightDayTargetCfg } from './EightDayTargetCfg';
import { EightDayTargetMgr } from './EightDayTargetMgr';
import { EightDayTargetTaskItem_IR } from './EightDayTargetTaskItem_IR';
import { BOXES, eightDayTasks, hasDayCome, isBoxReached, isBoxReady, isDayLit } from './eightDayTarget';

const DAY_GAP = 6;
const OPEN_COLOR = 0x7f4a23;
const LATER_COLOR = 0x727272;
const laterText = (day: number): string => SN.GS('kaifu_day_open').replace('DAY', String(day));

/** One of the days. */
export class EightDayTargetTabItem_IR extends PanelRow<{ id: number; sel: boolean }> {
  declare tabImg: Image;
  declare dayLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id: day, sel } = this.data;
    // A day that has not come is grey, says when it opens, and shows no dot whatever isDayLit
    // would answer.
    const open = hasDayCome(day);
    this.tabImg.source = sel ? '198barimubiao_anniu01' : '198barimubiao_anniu02';
    setGrey(this.tabImg, !open);
    this.dayLabel.text = open ? SN.GS('di') + day + SN.GS('day') : laterText(day);
    this.dayLabel.textColor = open ? OPEN_COLOR : LATER_COLOR;
    this.dotImg.visible = open && isDayLit(day);
  }
}
/** A box, and how many tasks it asks for. */
export class TargetBoxCell extends BoxCell {
  declare cntLabel: Label;
}

/** Tasks for each of the server's first eight days. */
export class SubEightDayTargetUI extends ClaimTab {
  declare dayScroller: Scroller;
  declare progressLabel: Label;
  declare progressBar: ProgressBar;
  declare boxCompList: Parts<TargetBoxCell, 4>;
  private strip!: IconStrip<{ id: number; sel: boolean }>;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_KaifuEightDaysTargetGifts,
    Net.NetMsg_KAIFUACTIVITY_onKaifuEightDaysTargetNty,
    Net.NetMsg_KAIFUACTIVITY_onKaifuEightDaysTargetGiftNty,
  ];

  protected override getSkinName(): string {
    return 'subEightDayTargetUISkin';
  }
  protected override getItemIR(): new () => EightDayTargetTaskItem_IR {
    return EightDayTargetTaskItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'eightday_target_item';
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  /** The tasks of the chosen day. */
  protected get line(): GoalLine {
    // Reads the strip at each call, so the strip has to exist first; initDays makes it.
    return eightDayTasks(this.strip.selected);
  }

  protected override initCommon(): void {
    super.initCommon();
    this.initDays();
    // The progress label already gives the numbers, so the bar's own label is hidden where the
    // skin has one.
    if (this.progressBar.labelDisplay) this.progressBar.labelDisplay.visible = false;
    this.boxCompList.forEach((cell, i) => {
      // Both images take the tap, so the box answers whichever of them is touched. Cells and BOXES
      // are matched by index and must keep the same order.
      for (const part of [cell.iconImg, cell.gotImg]) this.bindTap(part, () => this.onBoxTap(BOXES[i]!));
    });
  }
  /** Begins with today, or with the last day when they are over. */
  private initDays(): void {
    this.strip = new IconStrip(this, {
      scroller: this.dayScroller,
      ir: EightDayTargetTabItem_IR,
      irsn: 'eightday_target_titleitem',
      gap: DAY_GAP,
      item: (id, sel) => ({ id, sel }),
      // Days count from 1 but selGrade takes a place from 0: day 3 is passed as 2 and turned back
      // into 3 there.
      picked: (day) => this.selGrade(day - 1),
    });
    const days = EightDayTargetCfg.ins().getDays();
    // Keeps the day within the strip: with 8 days, server day 12 gives 8 and day 0 gives 1. The
    // inner maximum holds the upper bound at 1 when the table has no days, so the bounds can't
    // cross.
    const today = clamp(KaifuActivityMgr.ins().getOpenServerDays(), 1, Math.max(days.length, 1));
    this.strip.show(days, today);
    this.strip.reveal(today);
  }
  /** Chooses a box by its place in the strip. */
  selGrade(index: number): void {
    const day = index + 1;
    // A day still to come gives a message and leaves the selection as it is.
    if (!hasDayCome(day)) return SN.AMT(laterText(day));
    if (day === this.strip.selected) return;
    // The selection must change before the rows are drawn, since the line takes its tasks from the
    // selected day.
    this.strip.selected = day;
    this.refreshRewardScroller();
  }

  protected override refresh(): void {
    super.refresh();
    // The days are drawn again as well, because their dots and colours can change with the tasks.
    this.strip.show(EightDayTargetCfg.ins().getDays());
    this.refreshRewardBoxCompList();
  }
  private refreshRewardBoxCompList(): void {
    const cfg = EightDayTargetCfg.ins();
    const done = EightDayTargetMgr.ins().getCompleteNum();
    // A box that is not in the table asks for Infinity and is dropped here: needs of 10, 20, 30
    // and Infinity leave three, the top is 30 and the fourth cell is hidden. Needs are matched to
    // cells by index, so missing boxes have to be the last ones. The getter can be passed bare
    // because it is an arrow function bound to cfg.
    const needs = BOXES.map(cfg.getProgressCondition).filter(Number.isFinite);
    const top = needs.at(-1) ?? 0;
    this.progressLabel.text = `${done}/${top}`;
    this.progressBar.maximum = top;
    this.progressBar.value = segmentValue(done, needs, top);
    this.boxCompList.forEach((cell, i) => {
      const box = BOXES[i]!;
      cell.visible = i < needs.length;
      cell.cntLabel.text = String(needs[i] ?? '');
      cell.show(isBoxReached(box), EightDayTargetMgr.ins().isInProgressGifts(box));
    });
  }
  private onBoxTap(box: number): void {
    // A ready box is claimed, and one not reached yet shows what is in it. A box that is reached
    // but not ready does nothing.
    if (isBoxReady(box)) this.requestOnce(Net.NetMsg_KAIFUACTIVITY_KaifuEightDaysTargetGifts, { cfgId: box });
    else if (!isBoxReached(box)) openPanel(Panel_CommonRewardUI, { rewardId: box, rewardType: RewardType_EightDayTarget });
  }
}
