/*
 * Draws a strip of stones with their progress and, for the selected one, its name, text, rewards
 * and claim state. refresh() gives the strip its ids, settles the selection and then draws the
 * details; a tap on a stone goes through select() and redraws the details alone. The selected id
 * lives in the strip, and both the details and the claim read it from there. Cells and details
 * take their state from colorStones, so they agree on what can be claimed.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { showClaim } from '../../../common/claim/showClaim';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { IconStrip } from '../../../common/lists/IconStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_WonderfulTotalRecharge } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Button, Image, Label, ProgressBar, Scroller } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { ColorStoneCfg } from './ColorStoneCfg';
import { ColorStoneMgr } from './ColorStoneMgr';
import { colorStones } from './rechargeLines';

interface Stone {
  id: number;
  sel: boolean;
  index: number;
}

export class ColorStoneItem_IR extends PanelRow<Stone> {
  declare infoLabel: Label;
  declare iconImg: Image;
  declare selImg: Image;
  declare dotImg: Image;
  declare hasDrawImg: Image;
  declare expBar: ProgressBar;

  /**
   * Works out the state and the progress from the id when the data is set, so a cell needs its
   * data again after the recharge info has changed.
   */
  override dataChanged(): void {
    const { id, sel } = this.data;
    const cfg = ColorStoneCfg.ins();
    const state = colorStones.state(id);
    const need = cfg.getRechargeMoney(id) ?? 0;
    this.infoLabel.text = cfg.getName(id);
    this.iconImg.source = cfg.getStoneUrl(id);
    this.selImg.visible = sel;
    this.dotImg.visible = state === 'ready';
    this.hasDrawImg.visible = state === 'taken';
    this.expBar.maximum = need;
    // Caps the bar at the goal: with 250 recharged for a goal of 100, the value is 100. A missing
    // goal counts as 0, so maximum and value are then both 0.
    this.expBar.value = Math.min(need, ColorStoneMgr.ins().getRmb());
  }
}

/** Coloured stones for recharging, and what the chosen one brings. */
export class SubColorStoneUI extends PanelUILayer<TabData> {
  protected override readonly redrawsOn = [Net.NetMsg_ACTIVITY_ActivityGet, Net.NetMsg_WONDERFULACTIVITY_onWonderfulTotalRechargeNty];
  declare timeTickLabel: Label;
  declare totalRechargeLabel: Label;
  declare stoneScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;
  declare goRechargeBtn: Button;
  /**
   * Set in initCommon(), as the strip needs the scroller and buttons of the skin. refresh() must
   * not run before that.
   */
  private stones!: IconStrip<Stone>;

  get pskinName(): string {
    return 'subColorStoneUISkin';
  }
  protected override initCommon(): void {
    this.stones = new IconStrip<Stone>(this, {
      scroller: this.stoneScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: ColorStoneItem_IR,
      irsn: 'color_stone_item',
      gap: 8,
      // Reads this.stones when an item is made, which works because the strip has been assigned by
      // then; the strip must not build items inside its own constructor.
      item: (id, sel) => ({ id, sel, index: this.stones.ids.indexOf(id) }),
      picked: (id) => this.select(id),
      lit: (id) => colorStones.state(id) === 'ready',
    });
    this.bindTap(this.drawBtn, () => this.draw());
    this.bindTap(this.goRechargeBtn, VipUtil.openRechargeUI);
  }

  protected override refresh(): void {
    const ids = colorStones.ids();
    const { selected } = this.stones;
    // Keeps the selection as long as its id is still listed. Otherwise the first stone that is not
    // taken is selected, then the first of all, then 0 for an empty list. With ids 1, 2, 3,
    // nothing selected and 1 taken, it is 2.
    this.stones.show(ids, ids.includes(selected) ? selected : (ids.find((id) => colorStones.state(id) !== 'taken') ?? ids[0] ?? 0));
    this.totalRechargeLabel.text = ColorStoneMgr.ins().getRmb() + SN.GS('yuan');
    this.refreshChosen();
    this.countdown(
      this.timeTickLabel,
      () => act(Activity_WonderfulTotalRecharge).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private select(id: number): void {
    // The selection is stored first, because refreshChosen() reads the id back from the strip.
    this.stones.selected = id;
    this.refreshChosen();
  }
  /**
   * Serves both refresh() and select(). If 0 is selected and the table has no such row, the config
   * gives empty texts and an empty reward list.
   */
  private refreshChosen(): void {
    const cfg = ColorStoneCfg.ins();
    const id = this.stones.selected;
    this.nameLabel.text = cfg.getName(id);
    this.descLabel.text = cfg.getDesc(id);
    rewardStrip(this.rewardScroller, cfg.getReward(id), { irsn: 'reward_auxitem08', gap: 8, ir: RewardAuxItem_IR });
    const { drawBtn: draw, hasDrawImg: taken, goRechargeBtn: notYet, dotImg: dot } = this;
    showClaim({ draw, taken, notYet, dot }, colorStones.state(id), true);
  }
  /**
   * Changes nothing on screen itself: the ActivityGet message is listed in redrawsOn, and the
   * redraw comes with it.
   */
  private draw(): void {
    this.requestOnce(Net.NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_WonderfulTotalRecharge, cfgId: this.stones.selected });
  }
}
