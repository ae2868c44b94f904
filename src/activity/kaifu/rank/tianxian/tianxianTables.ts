/*
 * Defines the family's four config tables on shared bases. Only the limit table adds logic,
 * because the meaning of its condition columns depends on the task type.
 */
import * as Activity from '../../../../ids/activities';
import { single } from '../../../../platform/single';
import { LimitTable, PlaceTable, RechargeTable, UpTable } from '../FamilyTable';

/** A task that asks for so many steps in all, counted from the level that its first condition names. */
export const Task_FromLevel = 6;

export class TianxianLimitCfg extends LimitTable {
  static ins = single(() => new TianxianLimitCfg('tianxian_xianshi_mubiao', [Activity.Activity_KaifuTianxianLimit], { always: true }));

  /**
   * For Task_FromLevel the target is in condition2, as condition holds the starting level. With
   * condition 3 and condition2 10, the target is 10 and counting starts from level 3; for any
   * other type condition itself is the target.
   */
  override getParam(id: number): number | undefined {
    return this.cell(id, this.getTaskType(id) === Task_FromLevel ? 'condition2' : 'condition');
  }
  /**
   * Doesn't check the task type: for other tasks this returns their target, so test the type
   * first, as TianxianRankMgr does.
   */
  override getExtraParam(id: number): number {
    return this.cell(id, 'condition') ?? 0;
  }
}
export class TianxianUpCfg extends UpTable {
  static ins = single(() => new TianxianUpCfg('tianxian_paihang_upgrade', [Activity.Activity_KaifuTianxianUp], { always: true }));
}
export class TianxianRechargeCfg extends RechargeTable {
  static ins = single(() => new TianxianRechargeCfg('tianxian_recharge', [Activity.Activity_KaifuTianxianRecharge], { always: true }));
}
export class TianxianRankCfg extends PlaceTable {
  static ins = single(() => new TianxianRankCfg('tianxian_rank', [Activity.Activity_KaifuTianxianRank], { always: true }));
}
