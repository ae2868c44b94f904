import type { RewardList } from '../../common/item/records';
import { rowByThreshold } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const BOSSES = 'lingjieboss';
/** The monster that stands for a boss from some level on; each boss has rows of its own. */
const STAGES = 'lingjieboss_guanqia';
const RANKS = 'lingjieboss_rankreward';
const BUFFS = 'lingjieboss_buff_cost';

/** The bosses of the spirit world. */
export class LingjieBossCfg extends TableCfg {
  static ins = single(() => new LingjieBossCfg());

  /** The bosses, from 1 without gaps. */
  getAllBossIds = (): number[] => this.ids(BOSSES);
  getMonsterName = (bossId: number): string => this.col(BOSSES, bossId, 'boss_name', '');
  /** The boss's level, which a role needs to choose it. */
  getMonsterLv = (bossId: number): number => this.col(BOSSES, bossId, 'boss_lv', 0);
  /** The day of the server from which on the boss comes. */
  getMonsterOpenDay = (bossId: number): number => this.col(BOSSES, bossId, 'open_day', 0);
  /** The boss that suits the role, 0 for none. */
  getRecommendBossId = (): number => this.getAllBossIds().find((id) => this.col(BOSSES, id, 'recommend')) ?? 0;
  getGuanqiaMonsterId(bossId: number, lv: number): number {
    const ids = this.ids(STAGES).filter((id) => this.col(STAGES, id, 'boss_id') === bossId);
    return rowByThreshold<{ monster_id: number }>(STAGES, 'lv', lv, { ids })?.monster_id ?? 0;
  }

  getPreviewRewardById = (bossId: number): RewardList => this.rewards(BOSSES, bossId, 'preview_reward');
  /** The reward for the final blow. */
  getRewardById = (bossId: number): RewardList => this.rewards(BOSSES, bossId, 'kill_reward');
  /** The rewards of whoever owns the boss in the end: all that can come; the next value is what always comes. */
  getDisplayRewardIdById = (bossId: number): RewardList => this.rewards(BOSSES, bossId, 'attribution_display_reward');
  getAttributionRewardById = (bossId: number): RewardList => this.rewards(BOSSES, bossId, 'attribution_reward');
  /** The rewards of the ranking, by place. */
  getRankRewardIds = (): number[] => this.ids(RANKS);
  getRankRewardById = (id: number): RewardList => this.rewards(RANKS, id, 'reward');
  getRankRewardDescById = (id: number): string => this.col(RANKS, id, 'reward_desc', '');

  getBuffMaxBuyCount = (): number => this.ids(BUFFS).at(-1) ?? 0;
  /** Gold for the n-th purchase; beyond the last one its price stays. */
  getBuffCost = (n: number): number | undefined => this.col(BUFFS, Math.min(n, this.getBuffMaxBuyCount()), 'cost');

  private rewards(table: string, id: number, column: string): RewardList {
    return this.col<RewardList>(table, id, column, []);
  }
}
