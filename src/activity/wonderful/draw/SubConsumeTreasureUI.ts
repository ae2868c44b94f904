/*
 * Runs the dice board: a tap sends a roll, the die turns, and the marker moves on by the steps
 * that the manager holds. `playback` stands between server messages and the page: the handlers
 * redraw through it, and a new roll is refused while it is busy. `selRewardIdx` is the cell where
 * the marker is shown, which can lag behind the index of the manager until `redraw` brings them
 * together. `refresh` renews prizes, counters and the strip, but leaves the marker alone.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { bindArrows, type PreAndNextBtn } from '../../../common/lists/PreAndNextBtn';
import { DEF_ANIM } from '../../../common/uiValues';
import { listPrizes } from '../../base/draw/listPrizes';
import { addMcToGrp } from '../../../common/uiEffect';
import { setGrey } from '../../../common/uiTouch';
import type { MCAdv } from '../../../engine/mc/MCAdv';
import { Activity_WonderfulConsumeTreasure } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { Clock, type Timer } from '../../../platform/Clock';
import { forThisLogin } from '../../../platform/single';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { RoleMgr } from '../../../role/RoleMgr';
import type { TabData } from '../../base/activityTabs';
import { Playback } from '../../base/draw/Playback';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { WonderfulActivityUtil } from '../WonderfulActivityUtil';
import { ConsumeTreasureCfg } from './ConsumeTreasureCfg';
import { CsmTreasureRewardItem_IR } from './CsmTreasureRewardItem_IR';
import { dieFace, DIE } from './dieClip';
import { diceLeft } from './diceHunt';

/**
 * Codes for the request, not numbers of dice: a tenfold roll is sent as 2, though its button needs
 * 10 dice.
 */
const Roll_One = 1;
const Roll_Ten = 2;
/** Milliseconds: the die rolls, the marker goes on by a cell, and the prizes wait. */
const ROLLS = 2000;
const HOP = 200;
const PAUSE = 500;
/** The size of the strip of rewards. */
const ROW_WIDTH = 182;
/**
 * How many rows `refreshArrowDots` takes to be in view.
 */
const ROWS_SEEN = 2;
/**
 * The marker wraps at this number: from cell 28, a total of 5 leads to (28 + 5) % 30 = 3.
 */
const CELLS = 30;
/**
 * Values of `getOldProfession` that show the male picture; the others show the female one.
 */
const MALE = [1, 3];

/** Dice that spending gold earns; they move a marker round a ring of prizes. */
export class SubConsumeTreasureUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subConsumeTreasureUISkin';
  declare rewardCompList: Parts<ItemCell>;
  /** A frame round the cell on which the marker stands. */
  declare selImg: Image;
  declare dicingGrp: Group;
  declare dicingOneBtn: Button;
  declare dicingTenBtn: Button;
  declare dotImg: Image;
  declare dotImg1: Image;
  declare curDiceNum: Label;
  declare curConsumeGold: Label;
  declare leftDiceNum: Label;
  declare maleImg: Image;
  declare femaleImg: Image;
  declare rewardScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  selRewardIdx = 0;
  treasureTimes = Roll_One;
  /** The server has told a new cell, which the marker does not show yet. */
  private isMoved = false;
  private mcDicing!: MCAdv;
  /**
   * Set by `initStrip`, so `initCommon` has to run before `refresh` uses it.
   */
  private arrows!: PreAndNextBtn;
  /**
   * Holds the timer of the roll first and that of the walk afterwards, so `stop` halts whichever
   * is running.
   */
  private step?: Timer;
  private readonly rows = new ArrayCollection<number>();
  private readonly playback = new Playback(this, () => this.redraw());

  get treasureLock(): boolean {
    return this.playback.busy;
  }

  protected override initCommon(): void {
    this.initBoard();
    this.initStrip();
    this.mcDicing = addMcToGrp(this.dicingGrp, DIE);
    this.mcDicing.gotoAndPlay(dieFace(1), -1);
    this.bindTap(this.dicingOneBtn, () => this.roll(Roll_One));
    this.bindTap(this.dicingTenBtn, () => this.roll(Roll_Ten));
  }
  private initBoard(): void {
    // The prize is looked up at the tap and not here, so the tip follows the list of that day.
    this.rewardCompList.forEach((cell, i) => cell.iconImg.aett(() => loadCommonItemTip(ConsumeTreasureCfg.ins().getItemId(this.prizes[i] ?? 0))));
    // Needed at the start, because `refresh` does not place the marker and `redraw` does so only
    // after an index message.
    this.mark(WonderfulActivityMgr.ins().getCsmTreasureIdx());
  }
  private get prizes(): readonly number[] {
    return ConsumeTreasureCfg.ins().getRerawdIds();
  }
  /** Draws the prizes anew, which may be others on another day. */
  private refreshBoard(): void {
    const cfg = ConsumeTreasureCfg.ins();
    const { prizes } = this;
    this.rewardCompList.forEach((cell, i) => {
      const id = prizes[i];
      show(id !== undefined, cell);
      if (id === undefined) return;
      initRewardItem1(cell, cfg.getItemId(id), cfg.getItemCount(id));
      show(false, cell.nameLabel);
    });
  }
  private initStrip(): void {
    const layout = new HorizontalLayout({ gap: 0 });
    this.bindList(this.rewardScroller, { dp: this.rows, ir: CsmTreasureRewardItem_IR, irsn: 'consumeTreasure_item', layout });
    this.arrows = bindArrows(this, this.preBtn, this.nextBtn, this.rewardScroller, { refreshDots: () => this.refreshArrowDots() });
    this.addDotImg(this.preBtn, -10, 0);
    this.addDotImg(this.nextBtn, 20, 0);
  }
  private refreshArrowDots(): void {
    const ids = this.rows.source;
    // Scrolled to 400, the first row in view is floor(400 / 182) = 2. Rows 0 and 1 then light the
    // left arrow, and rows from 4 on the right one.
    const first = Math.floor((this.rewardScroller.viewport?.scrollH ?? 0) / ROW_WIDTH);
    this.switchDotImg(this.preBtn, ids.slice(0, first).some(WonderfulActivityUtil.isCsmTreasureDotActive));
    this.switchDotImg(this.nextBtn, ids.slice(first + ROWS_SEEN).some(WonderfulActivityUtil.isCsmTreasureDotActive));
  }

  protected override regNetMsgHdlrs(): void {
    for (const id of [
      Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRoll,
      Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRwd,
      Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntNty,
    ])
      this.addNetMsgHdlr(id, () => this.playback.redraw());
    this.addNetMsgHdlr(Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntIdxNty, () => {
      // Raised before the call, so that `redraw` finds it whether it runs at once or after the
      // animation.
      this.isMoved = true;
      this.playback.redraw();
    });
  }
  private redraw(): void {
    this.refresh();
    // Takes the cell from the manager, which overrides whatever the animation has counted up to.
    if (this.isMoved) this.mark(WonderfulActivityMgr.ins().getCsmTreasureIdx());
    this.isMoved = false;
  }
  protected override refresh(): void {
    this.refreshBoard();
    this.refreshCounters();
    // Filled before the arrows are refreshed, because their dots are worked out from these rows.
    this.rows.replaceAll(ConsumeTreasureCfg.ins().getAllIds());
    this.arrows.refreshPreAndNextBtn();
  }
  private refreshCounters(): void {
    const mgr = WonderfulActivityMgr.ins();
    const left = diceLeft();
    const isMale = MALE.includes(RoleMgr.ins().getOldProfession());
    show(isMale, this.maleImg);
    show(!isMale, this.femaleImg);
    this.curDiceNum.text = String(mgr.getHuntedTimes());
    this.curConsumeGold.text = String(mgr.getConsumeGold());
    this.leftDiceNum.text = String(left);
    for (const [button, dot, need] of [
      [this.dicingOneBtn, this.dotImg, 1],
      [this.dicingTenBtn, this.dotImg1, 10],
    ] as const) {
      // With 4 dice left the single button is lit and the tenfold one is grey and disabled. With
      // none left both are grey.
      setGrey(button, left < need);
      button.enabled = left >= need || need === 1; // the tap tells what is missing
      show(left >= need, dot);
    }
  }
  private mark(idx: number): void {
    this.selRewardIdx = idx;
    // An index beyond the board finds no cell: the frame is hidden, but the index is kept.
    const cell = this.rewardCompList[idx];
    show(!!cell, this.selImg);
    if (!cell) return;
    // Centres the frame on the cell as scaled. A cell at 100, 80 wide at scale 0.5, puts a frame
    // 50 wide at 100 + (40 - 50) / 2 = 95.
    this.selImg.x = cell.x + (cell.width * cell.scaleX - this.selImg.width) / 2;
    this.selImg.y = cell.y + (cell.height * cell.scaleY - this.selImg.height) / 2;
  }

  private roll(type: number): void {
    if (this.treasureLock) return;
    // Catches only the lack of any die; for the tenfold roll `refreshCounters` disables the button
    // below 10.
    if (diceLeft() < 1) return SN.AMTK('shop_lave_count_not_enough');
    this.treasureTimes = type;
    this.playback.send(
      Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRoll,
      { type },
      { play: (_reply, done) => this.playRoll(done), stop: () => this.step?.stop(), gains: () => this.showPrizes(type) },
    );
  }
  private playRoll(done: () => void): void {
    const steps = WonderfulActivityMgr.ins().getCsmTreasureSteps();
    const total = steps.reduce((sum, step) => sum + step, 0);
    this.mcDicing.playAnimation(DEF_ANIM, -1);
    this.step = this.after(ROLLS, () => {
      // Folds the sum into the faces 1 to 6: a total of 14 shows 2, and a total of 6 leaves 0,
      // which becomes 6.
      this.mcDicing.gotoAndPlay(dieFace(total % 6 || 6), -1);
      this.refreshCounters();
      // A single die walks cell by cell, while several dice jump straight to the end. A total of 0
      // must not walk, since the countdown in `walk` would pass below zero and never call `done`.
      if (steps.length === 1 && total > 0) return this.walk(total, done);
      this.mark((this.selRewardIdx + total) % CELLS);
      done();
    });
  }
  private walk(cells: number, done: () => void): void {
    let left = cells;
    const hop = (): void => {
      this.mark((this.selRewardIdx + 1) % CELLS);
      // Reaches zero on the last hop: 3 cells take three hops, 600 milliseconds in all, and then
      // `done` is called once.
      if (!--left) done();
    };
    this.step = this.every(HOP, hop, cells);
  }
  /** Lists the prizes, even if the player has left the page by then. */
  private showPrizes(dicingTimes: number): void {
    // Fetched before the pause and not when the list opens.
    const gainTipsNty = WonderfulActivityMgr.ins().getGainTips();
    const data = { activityId: Activity_WonderfulConsumeTreasure, dicingTimes, gainTipsNty };
    // Set on the shared `Clock`, unlike the timers made by `this.after`, and tied by
    // `forThisLogin` to the login instead of the page.
    Clock.ins().after(
      PAUSE,
      forThisLogin(() => listPrizes(Panel_TreasureGetRewardUI, data)),
    );
  }
}
