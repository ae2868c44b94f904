import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { getCnfIdsByPlanAndServerDayOpenDay } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';

const TABLE = 'wonderful_limit_goal';

/** Levels of growth systems that are to be reached in time. */
export class LimitTargetCfg extends TableCfg {
  static ins = single(() => new LimitTargetCfg());

  getAllIds = (plan: number, openDay: number, activityId: number): number[] =>
    getCnfIdsByPlanAndServerDayOpenDay(SN.CNF(TABLE), plan, dayOf(activityId), openDay);
  /** The growth line that the target is about: an aux type. */
  getFirstType = (id: number): number => this.col(TABLE, id, 'src_type', 0);
  /** The level that the target asks for. */
  getCondition = (id: number): number | undefined => this.col(TABLE, id, 'condition');
  getDesc = (id: number): string => this.col(TABLE, id, 'description', '');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
}
