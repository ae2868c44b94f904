import type { RewardList } from '../../common/item/records';
import { rowByLastKey } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const STAGES = 'kuafuboss_guanqia';
const PERSONAL = 'kuafuboss_rankreward';
const GUILD = 'kuafuboss_guildrankreward';

/** The boss of all servers: who it is, and what the places of its rankings win. Each row of rewards bears the last of its places. */
export class KuafuBossCfg extends TableCfg {
  static ins = single(() => new KuafuBossCfg());
  /** Rows of guild rewards that are for no place. */
  static readonly LAST_HIT = -1;
  static readonly BREAK_SHIELD = 0;

  /** The final blow stands behind all others. */
  getGuildRankRewardIds(): number[] {
    const ids = this.ids(GUILD);
    return [...ids.filter((id) => id >= 0), ...ids.filter((id) => id < 0).toReversed()];
  }
  getGuildRankRewardById = (id: number): RewardList => this.col<RewardList>(GUILD, id, 'reward', []);
  getGuildRankRewardByRank = (rank: number): RewardList => (rank > 0 ? (rowByLastKey<{ reward: RewardList }>(GUILD, rank)?.reward ?? []) : []);
  getLastHitReward = (): RewardList => this.getGuildRankRewardById(KuafuBossCfg.LAST_HIT);
  getBreakShieldReward = (): RewardList => this.getGuildRankRewardById(KuafuBossCfg.BREAK_SHIELD);

  getPersonalRankRewardIds = (): number[] => this.ids(PERSONAL);
  getPersonalRankRewardById = (id: number): RewardList => this.col<RewardList>(PERSONAL, id, 'reward', []);

  getGuanqiaMonsterId = (bossLv: number): number => this.col(STAGES, bossLv, 'monster_id', 0);
}
