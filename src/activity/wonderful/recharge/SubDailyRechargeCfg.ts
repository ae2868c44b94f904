import type { RewardList } from '../../../common/item/records';
import { getCnfIdsByPlan } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { SN } from '../../../boot/SN';
import { single } from '../../../platform/single';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { dayOf, planOf } from '../../base/ActivityTimes';

const TARGETS = 'wonderful_freedom_recharge';
const LINES = 'wonderful_freedom_recharge_type';

/** Recharges of one day, for one of several lines of rewards. */
export class SubDailyRechargeCfg extends TableCfg {
  static ins = single(() => new SubDailyRechargeCfg());

  /** The targets of a line; where none is named, of the one that the player has chosen. */
  getAllTargetIdsByPlan(activityId: number, rewardType?: number): number[] {
    const line = rewardType || RechargeMgr.ins().getDailyRechargeRewardType();
    return getCnfIdsByPlan(SN.CNF(TARGETS), planOf(activityId)).filter((id) => this.getTargetType(id) === line);
  }
  /** In yuan. */
  getTargetMoney = (id: number): number | undefined => this.col(TARGETS, id, 'money');
  getTargetRewards = (id: number): RewardList => this.col(TARGETS, id, 'reward', []);
  getTargetDesc = (id: number): string => this.col(TARGETS, id, 'desc', '');
  getTargetType = (id: number): number | undefined => this.col(TARGETS, id, 'reward_type');

  /** The lines that can be chosen by now. */
  getAllRewradTypeIdByPlan(activityId: number): number[] {
    const today = dayOf(activityId);
    return getCnfIdsByPlan(SN.CNF(LINES), planOf(activityId)).filter((id) => (this.getRewardOpenDay(id)[0] ?? 0) <= today);
  }
  /** The line that the player has chosen; 0 for none. */
  getTypeIdByType(activityId: number): number {
    const chosen = RechargeMgr.ins().getDailyRechargeRewardType();
    return this.getAllRewradTypeIdByPlan(activityId).find((id) => this.getRewardType(id) === chosen) ?? 0;
  }
  getRewardDesc = (id: number): string => this.col(LINES, id, 'desc', '');
  getRewardType = (id: number): number => this.col(LINES, id, 'reward_type', 0);
  /** The first day of the activity on which it is offered, and the last. */
  getRewardOpenDay = (id: number): readonly number[] => this.col(LINES, id, 'open_day', []);

  /** The models that a line has on show. */
  getModelList = (id: number): readonly string[] => this.col(LINES, id, 'model_list', []);
  getParticleList = (id: number): readonly string[] => this.col(LINES, id, 'particle_list', []);
  getYOffset = (id: number): number => this.col(LINES, id, 'y_offset', 0);
}
