/*
 * Shows the prize wheel, the draws in hand and the time to the next ones, and carries out a draw.
 * A tap fixes the place from the manager, sends the request through the playback, spins the wheel
 * to that place and then shows the prize. Pushes are drawn through the playback too, so that a
 * prize is not marked as won while the wheel still turns. The panel keeps no copy of the progress
 * but reads it from the manager each time.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_NEWPEOPLETREASURE_NewcomerLottry, NetMsg_NEWPEOPLETREASURE_onNewcomerLottryNty } from '../../../ids/netMessages';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import { Playback } from '../../base/draw/Playback';
import { showPrizes } from '../../base/draw/showPrizes';
import { WheelSpin } from '../../base/draw/WheelSpin';
import { NewPeopleTreasureCfg } from './NewPeopleTreasureCfg';
import { NewPeopleTreasureMgr } from './NewPeopleTreasureMgr';

const ROUNDS = 2;

/** Eight prizes for a role's first days, each of them drawn once. */
export class NewPeopleTreasureUI extends PanelUILayer {
  readonly pskinName = 'newPeopleTreasureUISkin';
  declare bgComp: BgComp;
  declare rewardCompList: Parts<ItemCell>;
  declare selImg: Image;
  declare countLabel: Label;
  declare timeLabel: Label;
  declare treasureBtn: Button;
  private readonly playback = new Playback(this, () => this.refresh());
  private wheel!: WheelSpin;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const cells = this.rewardCompList;
    const cfg = NewPeopleTreasureCfg.ins();
    this.wheel = new WheelSpin({ panel: this, cells, frame: this.selImg });
    // Places count from 1 and cells from 0, so cell i stands for place i + 1 here and in refresh.
    cells.forEach((cell, i) => {
      UIUtil.initRewardItem1(cell, cfg.getItemId(i + 1), cfg.getItemCount(i + 1));
      cell.nameLabel.visible = false;
      this.bindTap(cell, () => UIUtil.loadCommonItemTip(cfg.getItemId(i + 1)), false);
    });
    this.addDotImg(this.treasureBtn);
    this.bindTap(this.treasureBtn, () => this.treasure());
  }
  protected override regNetMsgHdlrs(): void {
    // The push may arrive in the middle of a spin, so it goes to the playback and not straight to
    // refresh.
    this.addNetMsgHdlr(NetMsg_NEWPEOPLETREASURE_onNewcomerLottryNty, () => this.playback.redraw());
  }
  protected override refresh(): void {
    const mgr = NewPeopleTreasureMgr.ins();
    this.rewardCompList.forEach((cell, i) => show(mgr.isInPosition(i + 1), cell.gotImg));
    this.refreshCount();
  }
  private refreshCount(): void {
    const mgr = NewPeopleTreasureMgr.ins();
    this.countLabel.text = String(mgr.getCount());
    this.timeLabel.text = mgr.getTime();
    this.switchDotImg(this.treasureBtn, mgr.getCount() > 0);
  }
  /**
   * Online time grows without a message, so count and countdown are worked out anew each second.
   * During a draw they rest, or the labels would run ahead of the wheel.
   */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (!this.playback.busy) this.refreshCount();
  }

  private treasure(): void {
    const cfg = NewPeopleTreasureCfg.ins();
    const mgr = NewPeopleTreasureMgr.ins();
    // A second tap during a draw is dropped, so one draw sends one request.
    if (this.playback.busy) return;
    if (mgr.getCount() <= 0) return SN.AMTK('at_count_not_enough');
    const position = mgr.getNextPosition(); // the push with the next one may come before the reply
    this.playback.send(NetMsg_NEWPEOPLETREASURE_NewcomerLottry, undefined, {
      play: (_reply, done) => this.spinTo(position, done),
      stop: () => this.wheel.stop(),
      gains: () => showPrizes([{ itemId: cfg.getItemId(position), count: cfg.getItemCount(position) }]),
    });
  }
  /**
   * With eight cells and place 2 the wheel runs 2 * 8 + 2 = 18 steps: two full rounds and then on
   * to the second cell.
   */
  private spinTo(position: number, done: () => void): void {
    this.wheel.marked = -1;
    this.wheel.run(ROUNDS * this.rewardCompList.length + position, done);
  }
}
