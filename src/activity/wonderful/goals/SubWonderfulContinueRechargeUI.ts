/*
 * Shows the rewards for days with a recharge, along with an amount in yuan. The rows come from
 * continueRecharge, which counts days, while the label reads money; both figures rest on the info
 * that WonderfulContinueRechMgr keeps. Either message in redrawsOn brings a redraw, and refresh
 * then writes the label anew.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_WonderfulContinueRecharge } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_WONDERFULACTIVITY_ContinueRechNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Label } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { SubWonderfulActUI } from '../../base/SubWonderfulActUI';
import { continueRecharge } from './goalLines';
import { WonderfulContinueRechMgr } from './WonderfulContinueRechMgr';

export class WonderfulContinueRechItem_IR extends ClaimRow_IR {
  declare goRechargeBtn: Button;
  /**
   * Typed as undefined, so code that treats goBtn as a button here does not compile.
   */
  declare goBtn?: undefined;
  protected override readonly notYetSounds = false;
  /**
   * Hands the recharge button to the base row as its notYet node. A getter reads the field at each
   * use, so the button need not be set while the row is being constructed.
   */
  protected override get notYet(): SceneNode {
    return this.goRechargeBtn;
  }
}

/** For recharging on several days. */
export class SubWonderfulContinueRechargeUI extends SubWonderfulActUI {
  declare totalRechargeLabel: Label;
  declare goRechargeLabel: Label;
  protected readonly activityId = Activity_WonderfulContinueRecharge;
  protected readonly line = continueRecharge;
  protected override readonly redrawsOn = [NetMsg_WONDERFULACTIVITY_ContinueRechNty, NetMsg_ACTIVITY_ActivityGet];

  protected override getSkinName(): string {
    return 'resource/custom_skins/subWonderfulContinueRechargeUISkin.exml';
  }
  protected override getItemIR(): new () => WonderfulContinueRechItem_IR {
    return WonderfulContinueRechItem_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goRechargeLabel, VipUtil.openRechargeUI, false);
  }
  protected override refresh(): void {
    super.refresh();
    this.totalRechargeLabel.text = WonderfulContinueRechMgr.ins().getRmb() + SN.GS('yuan');
  }
}
