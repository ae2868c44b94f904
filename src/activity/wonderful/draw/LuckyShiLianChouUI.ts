/*
 * Lets the player choose a kind of box, open one or ten of it for gold, and claim rewards for the
 * number opened. A tap on a box sets `boxId` and redraws; a tap on a button goes through `payGold`
 * to `draw`, which runs on the `playback` of the page. Server messages redraw through that same
 * `playback`. Counts and taken rewards come from `TreasureMgr`, names and prices from
 * `LuckyShiLianChouCfg`.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows, type GoalLine } from '../../../common/claim/GoalLine';
import { show } from '../../../common/item/cellParts';
import { Activity_WonderfulLuckyGift } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout, VerticalLayout } from '../../../platform/ui/layouts';
import { StrUtil } from '../../../boot/StrUtil';
import { payGold } from '../../../shop/pay';
import { leaveWith } from '../../base/leaveWith';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { draw } from '../../base/draw/draw';
import { Playback } from '../../base/draw/Playback';
import { TreasureMgr } from '../../base/treasure/TreasureMgr';
import { LuckyShiLianChouCfg } from './LuckyShiLianChouCfg';

const ONE = 1;
const TEN = 10;
/**
 * Feeds both the counter on the page and `have` of the reward line, so the two cannot disagree.
 */
const opened = (): number => TreasureMgr.ins().getTreaCount(Activity_WonderfulLuckyGift);
const cfg = (): LuckyShiLianChouCfg => LuckyShiLianChouCfg.ins();

/** Rewards for having opened many boxes. */
export const boxRewards: GoalLine = activityLine(act(Activity_WonderfulLuckyGift), {
  ids: () => cfg().getLeijiIds(),
  have: opened,
  need: (id) => cfg().getLeijiTimesById(id),
  taken: (id) => TreasureMgr.ins().isHasDrawReward(Activity_WonderfulLuckyGift, id),
  reward: (id) => cfg().getLeijiRewardsById(id),
  text: (id) => StrUtil.ins().getParamStr('lucky_box_opened', cfg().getLeijiTimesById(id) ?? ''),
});

export class LuckyBox_IR extends PanelRow<{ id: number; sel: boolean }> {
  declare selImg: Image;
  /** The picture of the box, in skins that have one for each kind. */
  declare boxImg?: Image;
  declare nameLabel: Label;

  override dataChanged(): void {
    // Skins without this picture leave the part undefined, and setting its source would throw. Box
    // 2 shows `lucky_box_2`.
    if (this.boxImg) this.boxImg.source = `lucky_box_${this.data.id}`;
    this.nameLabel.text = cfg().getBoxNameById(this.data.id);
    show(this.data.sel, this.selImg);
  }
}

/** Lucky boxes: the player chooses one kind and opens one or ten of it. */
export class LuckyShiLianChouUI extends PanelUILayer {
  readonly pskinName = 'luckyShiLianChouUISkin';
  declare bgComp: BgComp;
  declare boxScroller: Scroller;
  declare countLabel: Label;
  declare oneCostLabel: Label;
  declare oneBtn: Button;
  declare tenCostLabel: Label;
  declare tenBtn: Button;
  declare rewardScroller: Scroller;
  /**
   * The first box is chosen from the start. 0 means that there is none, and `open` then does
   * nothing.
   */
  private boxId = cfg().getBoxIds()[0] ?? 0;
  private readonly boxes = new ArrayCollection<{ id: number; sel: boolean }>();
  private readonly rewards = new ArrayCollection<ClaimEntry>();
  private readonly playback = new Playback(this, () => this.refresh());

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_WonderfulLuckyGift));
    const layout = new HorizontalLayout({ gap: 10 });
    this.bindList(this.boxScroller, { dp: this.boxes, ir: LuckyBox_IR, irsn: 'lucky_box_item', layout, picked: ({ id }) => this.select(id) });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: ClaimRow_IR, irsn: 'claimStripRowSkin', layout: new VerticalLayout({ gap: 6 }) });
    this.bindTap(this.oneBtn, () => this.open(ONE));
    this.bindTap(this.tenBtn, () => this.open(TEN));
  }
  protected override regNetMsgHdlrs(): void {
    // Not a direct call of `refresh`: `playback` also runs the draws, so it can settle when the
    // page may change.
    for (const id of [Net.NetMsg_ACTIVITY_onTreasureNty, Net.NetMsg_ACTIVITY_ActivityGet]) this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  protected override refresh(): void {
    // The entries are made anew with their `sel` flags, which is how the mark moves when another
    // box is chosen.
    this.boxes.replaceAll(
      cfg()
        .getBoxIds()
        .map((id) => ({ id, sel: id === this.boxId })),
    );
    this.countLabel.text = String(opened());
    this.showCost(this.oneBtn, this.oneCostLabel, ONE);
    this.showCost(this.tenBtn, this.tenCostLabel, TEN);
    this.rewards.replaceAll(claimRows(boxRewards));
  }
  private showCost(button: Button, label: Label, times: number): void {
    const cost = cfg().getCostNumByTimes(times);
    // A number of boxes without a price in the table loses its button, and its label is emptied.
    show(cost !== undefined, button);
    label.text = String(cost ?? '');
  }
  private select(id: number): void {
    // Has to be set before `refresh`, which works out the marks from it.
    this.boxId = id;
    this.refresh();
  }
  private open(times: number): void {
    // Drops the tap before any gold is asked for, both during a draw and when there is no box.
    if (this.playback.busy || !this.boxId) return;
    // Put together before `payGold`, so choosing another box until the callback runs does not
    // change what is opened.
    const ask = { activityId: Activity_WonderfulLuckyGift, param1: this.boxId, param2: times };
    payGold(cfg().getCostNumByTimes(times), () => draw(this.playback, ask));
  }
}
