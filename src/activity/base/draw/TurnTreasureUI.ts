/*
 * Adds draws earned by recharging to the common wheel. The recharge and the draws already counted
 * come from ActivityMgr, the tiers from TurnTreasureCfg; a tap spends one chance if any is left,
 * and the server's notice redraws the panel through playback, so that the labels follow.
 */
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { Activity_KaifuTurnTreasure } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { DrawCost_Chance } from '../../../ids/drawCosts';
import { NetMsg_ACTIVITY_onZhuanyizhuanNty } from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { ActivityMgr } from '../ActivityMgr';
import { TurnTreasureCfg } from './TurnTreasureCfg';
import { WheelUI } from './WheelUI';

/** A wheel that turns for those who recharge. */
export class TurnTreasureUI extends WheelUI {
  declare treasureBtn: Button;
  /** Draws that the player can make. */
  declare countLabel: Label;
  /** What earns more draws. */
  declare nextLabel: Label;

  constructor() {
    super({ activityId: Activity_KaifuTurnTreasure });
  }
  /**
   * Earned minus used. If tiers at 10 and 50 give 1 and 2 draws, a recharge of 60 earns 3, and
   * with 1 used 2 remain.
   */
  private get draws(): number {
    return TurnTreasureCfg.ins().getAllCount(ActivityMgr.ins().getTrunTreasureRmb()) - ActivityMgr.ins().getTrunTreasureCount();
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.treasureBtn, () => {
      if (this.draws > 0) this.treasure(DrawCost_Chance, 1);
      else SN.AMTK('at_count_not_enough');
    });
  }
  protected override refresh(): void {
    super.refresh();
    const cfg = TurnTreasureCfg.ins();
    const rmb = ActivityMgr.ins().getTrunTreasureRmb();
    this.countLabel.text = String(Math.max(this.draws, 0));
    // Shows the amount still missing, not the tier: at 30 with the next tier at 50 it names 20.
    // From the top tier on it is blank.
    this.nextLabel.text = rmb < cfg.getMaxRmb() ? StrUtil.ins().getParamStr('turn_treasure_next', cfg.getNextRmb(rmb) - rmb) : '';
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_ACTIVITY_onZhuanyizhuanNty, () => this.playback.redraw());
  }
  protected override regDots(): void {
    this.regDot(Badge.TurnTreasure, this.treasureBtn);
  }
}
