import { ScoreRewardCfg } from '../../common/ScoreRewardCfg';
import { single } from '../../platform/single';

const REFRESH = 'guildwar_refresh';
const REVIVE = 'guildwar_revive_cost';

/** pending: rewards of the ranks, and the second map's boss */
export class GuildWarCfg extends ScoreRewardCfg {
  static ins = single(() => new GuildWarCfg());
  protected readonly scoreTable = 'guildwar_score_reward';

  // the monsters of the first map, numbered from 1
  getMonsterId = (id: number): number => this.col(REFRESH, id, 'monster_id', 0);
  getMonsterName = (id: number): string => this.col(REFRESH, id, 'monster_name', '');
  getMonsterScore = (id: number): number => this.col(REFRESH, id, 'score', 0);
  getMonsterPos = (id: number): readonly [x: number, y: number] | undefined => this.col(REFRESH, id, 'pos');
  getMonsterIds = (): number[] => this.ids(REFRESH);

  getMaxReviveCount(): number {
    return this.ids(REVIVE).at(-1) ?? 0;
  }
  /** Gold, after so many paid revivals. */
  getReviveCost(count: number): number {
    return this.col(REVIVE, count + 1, 'cost', 0);
  }
  /** The price stays at its last step. */
  getNextReviveCost(count: number): number {
    return this.getReviveCost(Math.min(count, this.getMaxReviveCount() - 1));
  }
}
