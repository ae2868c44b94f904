import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_WonderfulConsumeTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf, planOf } from '../../base/ActivityTimes';

const PRIZES = 'wonderful_treasurehuntitem';
const REWARDS = 'wonderful_treasurehuntreward';

/** The dice hunt: what lies on its board, and rewards for many rolls. */
export class ConsumeTreasureCfg extends TableCfg {
  static ins = single(() => new ConsumeTreasureCfg());

  /** The prizes of today, cell by cell. */
  getRerawdIds = (): number[] =>
    getCnfIdsByPlanAndServerDay(SN.CNF(PRIZES), planOf(Activity_WonderfulConsumeTreasure), dayOf(Activity_WonderfulConsumeTreasure));
  getItemId = (id: number): number => this.col(PRIZES, id, 'itemId', 0);
  getItemCount = (id: number): number => this.col(PRIZES, id, 'num', 0);

  /** The rewards for rolls, whatever the plan. */
  getAllIds = (): number[] => this.ids(REWARDS);
  getReward = (id: number): RewardList => this.col(REWARDS, id, 'reward', []);
  getTimes = (id: number): number | undefined => this.col(REWARDS, id, 'times');
}
