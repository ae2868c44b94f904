/*
 * Fills in the shared total tab for gold that the player has spent. The page names the activity,
 * the goal line, the label and the text key, and TjhlTotalTab writes the total into that text on
 * refresh. The row class tells its base how much gold is still missing. Page and rows take the
 * total from TjhlActivityMgr, so the headline and the rows count from the same number.
 */
import { Activity_BgTjhlTotalConsume } from '../../../ids/activities';
import { NetMsg_ACTIVITY_onConsumeNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { TjhlActivityMgr } from './TjhlActivityMgr';
import { tjhlConsume } from './tjhlLines';
import { TjhlTotalConsumeCfg } from './tjhlTables';
import { TjhlTotalItem_IR, TjhlTotalTab } from './TjhlTotalTab';

export class TjhlTotalConsumeItem_IR extends TjhlTotalItem_IR {
  declare consumeLabel: Label;
  protected readonly unit = 'gold';
  protected override get notYet(): Label {
    return this.consumeLabel;
  }
  /**
   * A row for 500 gold with 320 spent lacks 180. Past the goal the result is negative, and an id
   * without a table row counts as a goal of 0.
   */
  protected getMissing(id: number): number {
    return (TjhlTotalConsumeCfg.ins().getGold(id) ?? 0) - TjhlActivityMgr.ins().getTotalConsume();
  }
}

/** Rewards for gold that is spent. */
export class SubTjhlTotalConsumeUI extends TjhlTotalTab {
  declare totalConsumeLabel: Label;
  protected readonly activityId = Activity_BgTjhlTotalConsume;
  protected readonly line = tjhlConsume;
  protected readonly totalKey = 'tjhl_total_consume';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onConsumeNty];

  protected get totalLabel(): Label {
    return this.totalConsumeLabel;
  }
  protected getTotal(): number {
    return TjhlActivityMgr.ins().getTotalConsume();
  }
  protected override getSkinName(): string {
    return 'subTjhlTotalConsumeUISkin';
  }
  protected override getItemIR(): new () => TjhlTotalConsumeItem_IR {
    return TjhlTotalConsumeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'tjhl_total_consume_item01';
  }
}
