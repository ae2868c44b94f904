import { getCnfIdByKey } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const PERSONAL = 'xianmo_personal_rank_reward';

/** The tables of the camp fight. */
export class XianmoCfg extends TableCfg {
  static ins = single(() => new XianmoCfg());

  /** The price of the n-th challenge that is bought, in gold; 0 while no table tells it. */
  getBuyCost = (n: number): number => getCnfIdByKey('xianmo_count_cost', 'gold_cost', n);
  getRankRewardIds = (): number[] => this.ids(PERSONAL);
  getRankReward = (id: number): RewardList => this.col(PERSONAL, id, 'reward', []);
  /** The places that win the reward, in words. */
  getRankRewardDesc = (id: number): string => this.col(PERSONAL, id, 'desc', '');
  getCampRankReward = (place: number): RewardList => this.col('xianmo_camp_rank_reward', place, 'reward', []);
  getBattleReward = (won: boolean): RewardList => this.col('xianmo_battle_reward', 1, won ? 'win_reward' : 'fail_reward', []);
}
