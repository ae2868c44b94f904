/*
 * Shows the rewards of the next cash tree chest and lets the player open it. What is shown derives
 * from the last opened chest and the shake count in FuliCashTreeMgr, set against the thresholds in
 * FuliCashTreeCfg. refresh lays out the rewards and then refreshState sets button, badge and text;
 * draw checks the threshold again before it sends the request.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { rewardStrip } from '../../common/item/rewardStrip';
import { NetMsg_WELFARE_onWelfareCashTreeNty, NetMsg_WELFARE_WelfareCashTreeOpenChest } from '../../ids/netMessages';
import type { Button, Image, Label, Scroller } from '../../platform/ui/controls';
import { FuliCashTreeCfg } from './FuliCashTreeCfg';
import { FuliCashTreeMgr } from './FuliCashTreeMgr';

/** Shakes from one chest to the next. */
const SHAKES_PER_CHEST = 5;
/** Cells that are seen at once, and their width. */
const SEEN = 3;
const CELL = 82;
const GAP = 45;

/** The chests under the money tree, which open one after the other. */
export class FuliCashTreeRewardUI extends PanelUILayer {
  readonly pskinName = 'fuliCashTreeRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_WELFARE_onWelfareCashTreeNty, NetMsg_WELFARE_WelfareCashTreeOpenChest];
  declare closeBtn: Button;
  declare rewardScroller: Scroller;
  declare descLabel: Label;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.drawBtn, () => this.draw(), false);
  }
  private get chests(): number {
    return FuliCashTreeCfg.ins().getAllIds().length;
  }
  /** The next chest, or the last one once all are open. */
  private get chest(): number {
    return Math.min(FuliCashTreeMgr.ins().getRewardId() + 1, this.chests);
  }

  protected override refresh(): void {
    const rewards = FuliCashTreeCfg.ins().getReward(this.chest);
    // A single reward has no neighbour, so no gap enters the centring.
    const gap = rewards.length === 1 ? 0 : GAP;
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_item15', gap: GAP, centre: [SEEN, CELL, gap] });
    this.refreshState();
  }
  private refreshState(): void {
    // Shakes beyond what the chests can use are cut off, so the count of waiting chests can't
    // exceed the chests there are.
    const shakes = Math.min(FuliCashTreeMgr.ins().getCurTimes(), SHAKES_PER_CHEST * this.chests);
    const need = FuliCashTreeCfg.ins().getTimes(this.chest);
    // Without a configured threshold the missing shakes are infinite, so no badge shows, and the
    // text below stays empty.
    const missing = (need ?? Infinity) - shakes;
    const allOpen = FuliCashTreeMgr.ins().getRewardId() >= this.chests;
    // Counts the chests that can be opened now, given thresholds SHAKES_PER_CHEST apart. With need
    // 5 and 12 shakes, missing is -7 and ceil(8 / 5) gives 2, the chests at 5 and 10. With exactly
    // 5 shakes, ceil(1 / 5) gives 1.
    const waiting = allOpen ? 0 : Math.ceil((1 - missing) / SHAKES_PER_CHEST);
    const waits = missing <= 0 && !allOpen;
    this.dotImg.visible = waits;
    this.drawBtn.visible = !allOpen;
    this.hasDrawImg.visible = allOpen;
    const [key, count] = missing > 0 ? ['fuli_next_reward_desc', missing] : ['fuli_cur_reward_desc', waiting];
    this.descLabel.htmlText = need === undefined ? '' : SN.GS(key).replace('NUM', String(count));
  }

  private draw(): void {
    const tree = FuliCashTreeMgr.ins();
    // Not capped like chest: after the last chest there is no row, so the tap ends here.
    const need = FuliCashTreeCfg.ins().getTimes(tree.getRewardId() + 1);
    if (need === undefined) return;
    if (!tree.canOpenChest()) return SN.AMT(SN.GS('fuli_draw_desc').replace('NUM', String(need - tree.getCurTimes())));
    this.requestOnce(NetMsg_WELFARE_WelfareCashTreeOpenChest, undefined);
  }
}
