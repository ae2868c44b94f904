/*
 * Shows a round board on which the server decides the throw and the rewards. Numbers of cells, as
 * the server uses them, are turned into places from 0 on by their order in MonopolyCfg, and
 * drawing and walking use places alone. A throw sends a bare request; face and goal are then read
 * from MonopolyMgr, where a push has put them. `pos` keeps the drawn place until the walk moves it
 * or `redraw` sets it anew.
 */
import { RoleCfg } from '../../../boot/RoleCfg';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { setRewardAuxItem } from '../../../common/item/uiAuxCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_KaifuHuanjingMonopoly } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Button, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import { leaveWith } from '../../base/leaveWith';
import { act } from '../../base/act';
import { DiceBoardUI } from '../../base/dice/DiceBoardUI';
import { MonopolyCfg } from './MonopolyCfg';
import { MonopolyMgr } from './MonopolyMgr';
import { RollTime, WalkSpeed } from './values';

/** A round board; the cell on which the piece comes to rest pays its reward. */
export class HuanjingMonopolyUI extends DiceBoardUI {
  readonly pskinName = 'huanjingMonopolyUISkin';
  declare bgComp: BgComp;
  declare rewardCompList: Parts<ItemCell>;
  declare headImg?: Image;
  declare diceBtn: Button;
  declare previewScroller: Scroller;
  declare timeLabel: Label;
  protected readonly rollTime = RollTime;
  protected readonly walkSpeed = WalkSpeed;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuHuanjingMonopoly));
    if (this.headImg) this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(RoleMgr.ins().getProfession());
    this.bindTap(this.diceBtn, () => this.isCanHandle() && this.throw());
    this.rewardCompList.forEach((cell, place) => {
      // Looks the reward up at the tap, since the server can put another one onto the cell after
      // the panel has opened.
      this.bindTap(cell.iconImg, () => loadCommonItemTip(this.rewardOn(place)[0]!), false);
    });
  }
  protected override regNetMsgHdlrs(): void {
    const pushes = [Net.NetMsg_MONOPOLY_onHuanjingMonopolyNty, Net.NetMsg_MONOPOLY_onHuanjingMonopolyRewardNty];
    for (const id of pushes) this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  protected override refresh(): void {
    rewardStrip(this.previewScroller, MonopolyCfg.ins().getPreViewReward(), { irsn: 'reward_auxitem08', gap: 8 });
    this.countdown(
      this.timeLabel,
      () => act(Activity_KaifuHuanjingMonopoly).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
    this.playback.redraw();
  }

  protected redraw(): void {
    this.pos = this.placeOfPiece();
    // The manager has 0 before the first throw, which is no face of a dice, so 1 is shown.
    this.showFace(MonopolyMgr.ins().getDice() || 1);
    const places = MonopolyCfg.ins().getAllIndexByPlan().length;
    this.rewardCompList.forEach((cell, place) => {
      // The skin may have more cells than the plan uses; those beyond it are hidden and get no
      // reward.
      cell.visible = place < places;
      if (cell.visible) setRewardAuxItem(cell, this.rewardOn(place));
      show(false, cell.nameLabel);
    });
    withProps(this.headGrp, this.spotOf(this.pos));
  }
  /** The place of the piece on the board, from 0 on; the server counts by the numbers of the cells. */
  private placeOfPiece(): number {
    return Math.max(MonopolyCfg.ins().getAllIndexByPlan().indexOf(MonopolyMgr.ins().getPos()), 0);
  }
  private rewardOn(place: number): readonly number[] {
    // What the server has put onto the cell goes first, then the first reward of its row in the
    // table, and [1, 1] if there is neither.
    const index = MonopolyCfg.ins().getAllIndexByPlan()[place] ?? 0;
    return MonopolyMgr.ins().getRewardByIndex(index) ?? MonopolyCfg.ins().getReward2(index)?.[0] ?? [1, 1];
  }

  /** The server alone knows how many throws are left. */
  protected price(): { free: number; gold: number } {
    return { free: 1, gold: 0 };
  }
  protected spotOf(place: number): { x: number; y: number } {
    const { x, y } = this.rewardCompList[place] ?? this.rewardCompList[0];
    return { x, y };
  }
  protected hopTo(): number {
    return 1;
  }
  protected arrive(place: number): void {
    this.pos = place;
  }
  protected sendThrow(): void {
    // A function, so that it reads the manager when the move is played and not when the request
    // leaves. By then `placeOfPiece` gives the new place, while `pos` is still the old one.
    const move = () => ({ face: MonopolyMgr.ins().getDice(), path: this.pathTo(this.placeOfPiece()) });
    this.move(Net.NetMsg_MONOPOLY_HuanjingMonopolyRoll, undefined, { move, gains: () => {} });
  }
  private pathTo(place: number): number[] {
    // An empty plan counts as one place, which keeps the remainder defined and the path empty.
    const places = MonopolyCfg.ins().getAllIndexByPlan().length || 1;
    // Adding `places` carries the way round the end: with 16 places, from 14 to 1 it has (1 - 14 +
    // 16) % 16 = 3 steps, 15, 0 and 1. A goal equal to `pos` gives no steps.
    return Array.from({ length: (place - this.pos + places) % places }, (_, i) => (this.pos + i + 1) % places);
  }
}
