/*
 * Gives the recharge steps of an activity, with the amount, the rebate and the rate of each. Steps
 * come from one of two places: the limited activity reads its own rows through LimitActivityMgr,
 * the others read the shared table by plan. Callers pass the activity id each time and need not
 * know which source is used.
 */
import { TableCfg } from '../../../common/TableCfg';
import { Activity_LimitZcjbActivity } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';

const TABLE = 'zhaocaijinbao';

/** The amounts at which recharging brings a draw. A limited activity brings its own. */
export class ZcjbActivityCfg extends TableCfg {
  static ins = single(() => new ZcjbActivityCfg());

  /**
   * In both sources a missing value counts as 0.
   */
  private step(activityId: number, id: number, column: 'rmb' | 'rebate' | 'rate'): number {
    if (activityId === Activity_LimitZcjbActivity) return LimitActivityMgr.ins().getConfigByTblKey<number>(activityId, id, column) ?? 0;
    return this.col(TABLE, id, column, 0);
  }
  getAllIdsByPlan(activityId: number, plan: number): number[] {
    // The limited activity has a single set of steps, so the plan is ignored.
    if (activityId === Activity_LimitZcjbActivity) return LimitActivityMgr.ins().getConfigIds(activityId);
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'plan') === plan);
  }
  getRmbById = (activityId: number, id: number): number => this.step(activityId, id, 'rmb');
  getRebateById = (activityId: number, id: number): number => this.step(activityId, id, 'rebate');
  getRateById = (activityId: number, id: number): number => this.step(activityId, id, 'rate');
  getMaxRechargeByPlan(activityId: number, plan: number): number {
    // The leading 0 is the answer for a plan without steps, where Math.max would otherwise give
    // -Infinity.
    return Math.max(0, ...this.getAllIdsByPlan(activityId, plan).map((id) => this.getRmbById(activityId, id)));
  }
}
