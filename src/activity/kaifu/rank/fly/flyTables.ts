/*
 * Names the config tables of the ascension and settles which cell holds what a task needs. That
 * depends on its kind: tasks from a level on keep the level in condition1 and the amount in
 * condition2, others keep the amount in condition1. FlyRankMgr relies on the same split when it
 * counts progress.
 */
import * as Activity from '../../../../ids/activities';
import { single } from '../../../../platform/single';
import { LimitTable, PlaceTable, RechargeTable, UpTable } from '../FamilyTable';

/** A task that asks for so much hunli of a level, which its first condition names. */
export const Task_FromLevel = 1;

export class FlyLimitCfg extends LimitTable {
  static ins = single(() => new FlyLimitCfg('feisheng_xianshi_mubiao', [Activity.Activity_KaifuFlyLimit], { always: true }));

  /**
   * Kind 1 with condition1 5 and condition2 9 needs 9, counted from level 5; kind 2 with
   * condition1 3 simply needs 3.
   */
  override getParam(id: number): number | undefined {
    return this.cell(id, this.getTaskType(id) === Task_FromLevel ? 'condition2' : 'condition1');
  }
  /**
   * The starting level. For other kinds this cell is the amount, and FlyRankMgr leaves it unused.
   */
  override getExtraParam(id: number): number {
    return this.cell(id, 'condition1') ?? 0;
  }
}
export class FlyUpCfg extends UpTable {
  static ins = single(() => new FlyUpCfg('feisheng_paihang_upgrade', [Activity.Activity_KaifuFlyUp], { always: true }));

  /**
   * Must choose the cell as FlyLimitCfg does, since one method counts the progress of both.
   */
  override getCond(id: number): number | undefined {
    return this.cell(id, this.getTaskType(id) === Task_FromLevel ? 'condition2' : 'condition1');
  }
  getExtraParam(id: number): number {
    return this.cell(id, 'condition1') ?? 0;
  }
}
export class FlyRechargeCfg extends RechargeTable {
  static ins = single(() => new FlyRechargeCfg('feisheng_recharge', [Activity.Activity_KaifuFlyRecharge], { always: true }));
}
export class FlyRankCfg extends PlaceTable {
  static ins = single(() => new FlyRankCfg('feisheng_rank', [Activity.Activity_KaifuFlyRank], { always: true }));
}
