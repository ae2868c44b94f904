/*
 * Lets the player set how often each box is opened, shows the gold for it and sends the sweep. The
 * buttons go through `change`, which keeps the number in its limits and redraws; the prices and
 * limits come from the functions in sweep. The panel stays open after the request until the
 * callback releases it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as UIUtil from '../../../common/UIUtil';
import { FightType_TSLX } from '../../../ids/fightTypes';
import { Panel_TSLXSweepSettingUI } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Image, Label } from '../../../platform/ui/controls';
import { SubTSLXUI } from './SubTSLXUI';
import { payableOpenings, sweepCost } from './sweep';
import { TSLXMgr } from './TSLXMgr';

/** How often a sweep opens each box that it comes to. */
export class TSLXSweepSettingUI extends PanelUILayer {
  readonly pskinName = 'TSLXSweepSettingUISkin';
  declare bgComp: BgComp;
  declare tipLabel: Label;
  declare countLabel: Label;
  declare addBtn: Button;
  declare add10Btn: Button;
  declare delBtn: Button;
  declare del10Btn: Button;
  declare autoOpenCheck: CheckBox;
  declare totalLabel: Label;
  declare goldImg: Image;
  declare goldLabel: Label;
  declare confirmBtn: Button;
  declare cancelBtn: Button;
  /**
   * Starts at 1 whatever gold the role has; 0 is reached only by asking for more.
   */
  private openings = 1;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp, () => this.giveUp());
    this.bindTap(this.confirmBtn, () => this.sweep());
    this.bindTap(this.cancelBtn, () => this.close());
    for (const [button, by] of [
      [this.addBtn, 1],
      [this.add10Btn, 10],
      [this.delBtn, -1],
      [this.del10Btn, -10],
    ] as const)
      this.bindTap(button, () => this.change(by));
    this.autoOpenCheck.selected = true;
    // The tick cannot be taken away: each change puts it back, and `sweep` does nothing without
    // it.
    this.autoOpenCheck.on(Ev_Change, () => (this.autoOpenCheck.selected = true));
  }
  /** A role that can pay no opening gets none when it asks for more. */
  private change(by: number): void {
    // With 2 payable, +10 from 1 gives min(11, 2) = 2, and -10 from there gives max(-8, 1) = 1.
    // With 0 payable, +1 gives 0, and -1 from 0 leads back up to 1.
    this.openings = by > 0 ? Math.min(this.openings + by, payableOpenings()) : Math.max(this.openings + by, 1);
    this.refresh();
  }
  protected override refresh(): void {
    this.countLabel.text = String(this.openings);
    this.tipLabel.text = SN.GS('tslx_sweep_tip').replace('NUM', String(TSLXMgr.ins().getCleanUpGuanqiaId()));
    this.goldLabel.text = `x${sweepCost(this.openings)}`;
    UIUtil.centerHorzImgAndLabels([this.totalLabel, this.goldImg, this.goldLabel]);
  }
  private sweep(): void {
    if (!this.autoOpenCheck.selected) return;
    const done = (): void => UILayerMgr.ins().releaseUILayerById(Panel_TSLXSweepSettingUI);
    BattleUtil.reqDungeonCleanout(FightType_TSLX, this.openings, done);
  }
  private giveUp(): void {
    // The field is static and outlives the panel; TSLXSweepRewardUI would open the buff choice
    // from whatever is left in it.
    SubTSLXUI.buffData = null;
    this.close();
  }
}
