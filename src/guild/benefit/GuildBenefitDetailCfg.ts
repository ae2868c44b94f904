/*
 * Reads the daily reward table by guild level: which levels it lists, and the rewards of one
 * level, with an empty list as default.
 */
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'guild_daily_reward';

/** The benefit by the guild's level. */
export class GuildBenefitDetailCfg extends TableCfg {
  static ins = single(() => new GuildBenefitDetailCfg());
  getAllIds = (): number[] => this.ids(TABLE);
  getReward = (level: number): RewardList => this.col<RewardList>(TABLE, level, 'reward', []);
}
