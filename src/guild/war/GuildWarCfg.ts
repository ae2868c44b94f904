import type { RewardList } from '../../common/item/records';
import { ScoreRewardCfg } from '../../common/ScoreRewardCfg';
import { single } from '../../platform/single';

const REFRESH = 'guildwar_refresh';
const REVIVE = 'guildwar_revive_cost';
const GUILD_RANK = 'guildwar_reward_guild_rank';
const PERSONAL_RANK = 'guildwar_reward_personal_rank';
const HURT_RANK = 'guildwar_reward_scene2_hurt';

/** The monsters of the guild war, what a revive costs, and what the war brings. */
export class GuildWarCfg extends ScoreRewardCfg {
  static ins = single(() => new GuildWarCfg());
  protected readonly scoreTable = 'guildwar_score_reward';

  // the monsters of the first map, numbered from 1
  getMonsterId = (id: number): number => this.col(REFRESH, id, 'monster_id', 0);
  getMonsterName = (id: number): string => this.col(REFRESH, id, 'monster_name', '');
  getMonsterScore = (id: number): number => this.col(REFRESH, id, 'score', 0);
  getMonsterPos = (id: number): readonly [x: number, y: number] | undefined => this.col(REFRESH, id, 'pos');
  getMonsterIds = (): number[] => this.ids(REFRESH);
  /** The boss of the second map. */
  getGuanqiaMonsterId = (id: number): number => this.col('guildwar_scene2_boss_guanqia', id, 'monster_id', 0);

  /** The score that a reward takes; without a row nothing can be drawn. */
  getScoreNeeded(id: number): number | undefined {
    return this.col(this.scoreTable, id, 'score');
  }

  getMaxReviveCount(): number {
    return this.ids(REVIVE).at(-1) ?? 0;
  }
  /** Gold, after so many paid revivals. */
  getReviveCost(count: number): number | undefined {
    return this.col(REVIVE, count + 1, 'cost');
  }
  /** The price stays at its last step. */
  getNextReviveCost(count: number): number | undefined {
    return this.getReviveCost(Math.min(count, this.getMaxReviveCount() - 1));
  }

  // what the places bring: of the guilds, of the roles, and of the guilds by their damage on the second map
  getGuildRankRewardIds = (): number[] => this.ids(GUILD_RANK);
  getGuildRankReward = (id: number): RewardList => this.rewardOf(GUILD_RANK, id);
  getGuildRankRewardDesc = (id: number): string => this.descOf(GUILD_RANK, id);
  getMaxPersonalRankId = (): number => this.ids(PERSONAL_RANK).at(-1) ?? 0;
  /** The last row is for all others, and is not listed. */
  getPersonalRankRewardIds = (): number[] => this.ids(PERSONAL_RANK).slice(0, -1);
  getPersonalRankReward = (id: number): RewardList => this.rewardOf(PERSONAL_RANK, id);
  getPersonalRankRewardDesc = (id: number): string => this.descOf(PERSONAL_RANK, id);
  getGuildHurtRewardIds = (): number[] => this.ids(HURT_RANK);
  getGuildHurtReward = (id: number): RewardList => this.rewardOf(HURT_RANK, id);
  getGuildHurtRewardDesc = (id: number): string => this.descOf(HURT_RANK, id);

  private rewardOf(table: string, id: number): RewardList {
    return this.col<RewardList>(table, id, 'reward', []);
  }
  private descOf(table: string, id: number): string {
    return this.col(table, id, 'reward_desc', '');
  }
}
