import type { RewardEntry } from '../../../common/item/rewardCells';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { skinFcOfItem } from '../../../growth/aux1/skinFcOfItem';
import { single } from '../../../platform/single';

type Column = 'light_reward' | 'assist_reward' | 'puzzle_reward';

/** What the picture of the guild's friends brings, by plan. */
export class LianchongPicCfg extends TableCfg {
  static ins = single(() => new LianchongPicCfg());

  /** The reward for lighting one piece. */
  getLightReward = (plan: number): RewardEntry | undefined => this.first(plan, 'light_reward');
  /** The reward for lighting a piece on somebody else's picture. */
  getAssistReward = (plan: number): RewardEntry | undefined => this.first(plan, 'assist_reward');
  /** The reward for the whole picture: an item that activates a skin. */
  getSuperReward = (plan: number): RewardEntry | undefined => this.first(plan, 'puzzle_reward');
  getCanAssistOtherNum = (plan: number): number => this.col('continuous_recharge_puzzle', plan, 'assist_count', 0);
  getFc = (plan: number): number => skinFcOfItem(this.getSuperReward(plan)?.[0] ?? 0);

  private first(plan: number, column: Column): RewardEntry | undefined {
    return this.col<RewardList>('continuous_recharge_puzzle', plan, column)?.[0];
  }
}
