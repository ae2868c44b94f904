/*
 * Reads the table of rewards for days with a recharge. It picks the rows that fit a plan and the
 * activity's current day, then gives single columns by row id.
 */
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_WonderfulContinueRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';

const TABLE = 'wonderful_continuous_recharge';

export class WonderfulContinueRechCfg extends TableCfg {
  static ins = single(() => new WonderfulContinueRechCfg());

  /**
   * The day is asked for at each call, so the same plan can yield other rows on a later day.
   */
  getIdsByPlanId = (plan: number): number[] => getCnfIdsByPlanAndServerDay(SN.CNF(TABLE), plan, dayOf(Activity_WonderfulContinueRecharge));
  /** How many days with a recharge. */
  getDay = (id: number): number | undefined => this.col(TABLE, id, 'day');
  getDesc = (id: number): string => this.col(TABLE, id, 'desc', '');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
}
