/*
 * Fills in the shared total tab for yuan that the player has recharged. TjhlTotalTab and
 * TjhlTotalItem_IR do the drawing and ask here for the label, the total, the unit and the amount a
 * row lacks. The goal comes from TjhlTotalRechargeCfg and the total from TjhlActivityMgr, and a
 * recharge push redraws the page.
 */
import { Activity_BgTjhlTotalRchg } from '../../../ids/activities';
import { NetMsg_ACTIVITY_onRechargeNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { TjhlActivityMgr } from './TjhlActivityMgr';
import { tjhlRecharge } from './tjhlLines';
import { TjhlTotalRechargeCfg } from './tjhlTables';
import { TjhlTotalItem_IR, TjhlTotalTab } from './TjhlTotalTab';

export class TjhlTotalRchgItem_IR extends TjhlTotalItem_IR {
  declare rechargeLabel: Label;
  protected readonly unit = 'yuan';
  protected override get notYet(): Label {
    return this.rechargeLabel;
  }
  /**
   * Goal and total are both in yuan, so they subtract directly: a row for 100 with 30 recharged
   * lacks 70. Beyond the goal the number turns negative; an unknown id has a goal of 0.
   */
  protected getMissing(id: number): number {
    return (TjhlTotalRechargeCfg.ins().getMoney(id) ?? 0) - TjhlActivityMgr.ins().getTotalRecharge();
  }
}

/** Rewards for all that is recharged. */
export class SubTjhlTotalRechargeUI extends TjhlTotalTab {
  declare totalRechargeLabel: Label;
  protected readonly activityId = Activity_BgTjhlTotalRchg;
  protected readonly line = tjhlRecharge;
  protected readonly totalKey = 'tjhl_total_recharge';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onRechargeNty];

  protected get totalLabel(): Label {
    return this.totalRechargeLabel;
  }
  protected getTotal(): number {
    return TjhlActivityMgr.ins().getTotalRecharge();
  }
  protected override getSkinName(): string {
    return 'subTjhlTotalRechargeUISkin';
  }
  protected override getItemIR(): new () => TjhlTotalRchgItem_IR {
    return TjhlTotalRchgItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'tjhl_total_recharge_item01';
  }
}
