import { SN } from '../../../boot/SN';
import { sortCnfsById } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const BASE = 'peach_party_base';
const TIMES = 'peach_party_times_reward';
const PEACHES = 'peach_party_peach_reward';

/** A reward for picking peaches so many times. */
export interface TimesReward {
  id: number;
  plan: number;
  times: number;
  display: RewardList;
}
interface PeachReward {
  plan: number;
  lv: number;
  display_reward: RewardList;
}
type Price = 'fertilizationCost' | 'pickCost' | 'oneKeyPickCost';

/** The prices of the peach party and its rewards, by the plan that runs. */
export class PeachPartyCfg extends TableCfg {
  static ins = single(() => new PeachPartyCfg());

  getTimeRewardCnf = (plan: number): TimesReward[] => ofPlan<TimesReward>(TIMES, plan);
  /** The picks that the last reward takes; 0 for a plan without such rewards. */
  getMaxPickCount = (plan: number): number => Math.max(0, ...this.getTimeRewardCnf(plan).map(({ times }) => times));
  getFertilizationPriceByPlan = (plan: number): number | undefined => this.price(plan, 'fertilizationCost');
  getPickPriceByPlan = (plan: number): number | undefined => this.price(plan, 'pickCost');
  getOneKeyPickPriceByPlan = (plan: number): number | undefined => this.price(plan, 'oneKeyPickCost');
  /** The reward of the ripest peach. */
  getLastLvRewardByPlan(plan: number): RewardList {
    const rows = ofPlan<PeachReward>(PEACHES, plan);
    const ripest = Math.max(...rows.map(({ lv }) => lv));
    return rows.find(({ lv }) => lv === ripest)?.display_reward ?? [];
  }
  private price = (plan: number, column: Price): number | undefined => this.col(BASE, plan, column);
}
const ofPlan = <Row extends { plan: number }>(table: string, plan: number): Row[] =>
  sortCnfsById<Row>(SN.CNF(table)).filter((row) => row.plan === plan);
