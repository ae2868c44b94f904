/*
 * Shows the gold eggs and lets the player break them one at a time. A tap passes the checks in
 * `break` and goes out through `playback`, together with a clip that is laid over the tapped egg.
 * Counts and pictures are drawn from BreakGoldEggMgr, while the description and the possible
 * rewards come from the tables by the plan of the activity.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_BgBreakGoldEgg } from '../../../ids/activities';
import { NetMsg_BREAKGOLDEGG_BreakGoldEgg, NetMsg_BREAKGOLDEGG_onGoldEggNty } from '../../../ids/netMessages';
import type { Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { clipOver } from '../../base/draw/clipOver';
import { Playback } from '../../base/draw/Playback';
import { leaveWith } from '../../base/leaveWith';
import { BreakGoldEggCfg } from './BreakGoldEggCfg';
import { BreakGoldEggMgr } from './BreakGoldEggMgr';
import { BreakingTime } from './values';

/** The egg hunts: the scheduled one, and that of the server's first weeks, whose number has no name. */
const eggs = act(Activity_BgBreakGoldEgg, 1085);
const CLIP = 'UI_142';

/** Eggs of gold, which are broken one by one. */
export class BreakGoldEggUI extends PanelUILayer<TabData | void> {
  declare bgComp?: BgComp;
  declare timeTickLabel: Label;
  declare descLabel: Label;
  declare rewardScroller: Scroller;
  declare eggImgList: Parts<Image>;
  /** Covers the eggs; effects play on it. */
  declare mcGrp: Group;
  declare leftCountLabel: Label;
  declare goldLabel: Label;
  /**
   * `redraw` is handed over as a callback, so the eggs are to be drawn through `playback.redraw()`
   * and not by calling `redraw` directly.
   */
  private readonly playback = new Playback(this, () => this.redraw());

  /**
   * A getter and not a field, because the subclass below overrides it with a getter of its own.
   */
  get pskinName(): string {
    return 'breakGoldEggUISkin';
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Places count from 1, as in the list of broken eggs: the first image asks for egg 1.
    this.eggImgList.forEach((egg, i) => this.bindTap(egg, () => this.break(i + 1)));
    this.countdown(this.timeTickLabel, eggs.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BREAKGOLDEGG_onGoldEggNty, () => this.playback.redraw());
    leaveWith(this, eggs);
  }
  protected override refresh(): void {
    const cfg = BreakGoldEggCfg.ins();
    const plan = eggs.plan();
    const descKey = cfg.getDescKey(plan);
    // A day without a description gives no key, and the general text stands in.
    this.descLabel.htmlText = SN.GS(descKey || 'gold_egg_desc');
    rewardStrip(this.rewardScroller, cfg.getAllRewards(plan), { irsn: 'reward_auxitem08', gap: 8 });
    this.playback.redraw();
  }
  private redraw(): void {
    const mgr = BreakGoldEggMgr.ins();
    const left = mgr.getLeftCount();
    const max = BreakGoldEggCfg.ins().getMaxCount(eggs.plan());
    this.leftCountLabel.text = String(left);
    // The brackets hold the total against the plan's maximum: a total of 3 with a maximum of 8
    // reads 3/8. Eggs already used do not lower it.
    this.goldLabel.text = `${mgr.getGold()}（${mgr.getTotalCount()}/${max}）`;
    this.eggImgList.forEach((egg, i) => {
      // Images beyond the plan's maximum are hidden: with a maximum of 6, those with `i` from 0 to
      // 5 stay.
      show(i < max, egg);
      // The picture's name ends in 01 for a whole egg and in 02 for a broken one.
      egg.source = `311candanyellow0${mgr.getBreakArr().includes(i + 1) ? 2 : 1}`;
    });
  }
  private break(index: number): void {
    const mgr = BreakGoldEggMgr.ins();
    // A tap during a playback or on a broken egg is dropped without a word; a lack of tries is
    // told to the player.
    if (this.playback.busy || mgr.getBreakArr().includes(index)) return;
    if (mgr.getLeftCount() <= 0) return SN.AMTK('gold_egg_no_count');
    const egg = this.eggImgList[index - 1]!;
    // Nothing is marked as broken here. The picture changes once BreakGoldEggMgr lists the place
    // and the eggs are drawn again.
    this.playback.send(NetMsg_BREAKGOLDEGG_BreakGoldEgg, { index }, clipOver(this, this.mcGrp, egg, CLIP, BreakingTime));
  }
}
/** In the hub of the wonderful activities. */
export class SubBreakGoldEggUI extends BreakGoldEggUI {
  override get pskinName(): string {
    return 'subBreakGoldEggUISkin';
  }
}
