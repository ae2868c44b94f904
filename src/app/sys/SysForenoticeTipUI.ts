/*
 * Announces that a function has opened and asks the server for its reward. A countdown of five
 * seconds runs on the confirm button; a tap and the end of the countdown lead to the same draw,
 * which sends the request and closes without waiting for the answer.
 */
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_FUNCNOTICE_RecFuncForenoticeReward } from '../../ids/netMessages';
import type { Group, Label } from '../../platform/ui/controls';
import { ForenoticePanel } from './ForenoticePanel';
import { SysForenoticeCfg } from './SysForenoticeCfg';

const FIGURE_SCALE = 1.25;

/** A function has opened. The reward is drawn whether the player confirms or waits. */
export class SysForenoticeTipUI extends ForenoticePanel<{ sysForenoticeId: number }> {
  /** Seconds. */
  static readonly DEF_TICK = 5;
  readonly pskinName = 'sysForenoticeTipUISkin';
  declare backParticleGrp: Group;
  declare descLabel: Label;
  protected funcId = this.data.sysForenoticeId;
  private tick = SysForenoticeTipUI.DEF_TICK;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.confirmBtn, () => this.draw());
    UIUtil.addParticleToGrp(this.backParticleGrp, 'UI_106');
    // The negative scale mirrors the figure left to right; its size stays the same on both axes.
    this.figure.scaleX = -FIGURE_SCALE;
    this.figure.scaleY = FIGURE_SCALE;
    this.descLabel.htmlText = SN.GS('system_jiesuo') + SysForenoticeCfg.ins().getName(this.funcId) + SN.GS('system_func');
    this.refreshTick();
  }
  protected override showReward(cell: ItemCell, itemId: number, count: number): void {
    super.showReward(cell, itemId, count);
    cell.nameLabel.visible = false;
  }

  override update(dt: number): void {
    super.update(dt);
    this.tick -= dt;
    if (this.tick <= 0) this.draw();
    else this.refreshTick();
  }
  private refreshTick(): void {
    // Rounded up, so 4.2 seconds left reads 5. The label does not get down to 0, because at 0
    // update draws instead of refreshing it.
    this.confirmBtn.label = SN.GS('btn_ok_djs').replace('PARAM1', String(Math.ceil(this.tick)));
  }
  private draw(): void {
    this.requestOnce(NetMsg_FUNCNOTICE_RecFuncForenoticeReward, { id: this.funcId });
    this.close();
  }
}
