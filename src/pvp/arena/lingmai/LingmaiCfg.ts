import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { rowByLastKey, rowByRange } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { slotOf } from './mountains';

const CLEARING = 'lingmai_reset_cd_cost';
const REFRESH = 'lingmai_mountain_refresh';
const NAMES = 'lingmai_mountain_quality';
const bandReward = (table: string, rank: number): RewardList => rowByLastKey<{ reward: RewardList }>(table, rank)?.reward ?? [];

/** The tables of the spirit veins. */
export class LingmaiCfg extends TableCfg {
  static ins = single(() => new LingmaiCfg());

  getMountIds = (): number[] => this.ids('lingmai_mountain');
  /** The quality of the vein in a slot, the same on every mountain. */
  getMountQuality = (slot: number): number => this.col('lingmai_mountain', slot, 'quality', 0);
  /** The name of a quality, or of a vein by its own id. */
  getMountName = (key: number): string => this.col(NAMES, key, 'name') ?? this.col(NAMES, this.getMountQuality(slotOf(key)), 'name', '');
  getMountainTotalNum = (): number => GlobalUtil.ins().getValue('lingmai_total_mountain') || 0;
  /** Seconds from one collection to the next. */
  getCollectingTime = (): number => GlobalUtil.ins().getValue('lingmai_collection_time') || 0;

  /** Gold for the n-th clearing; 0 when no row tells it. */
  getClearCost = (n: number): number => rowByRange<{ cost: number }>(CLEARING, 'cnt', Math.min(n, this.getClearMaxCost()))?.cost ?? 0;
  /** The last clearing with a price of its own. */
  getClearMaxCost = (): number => this.col<number[]>(CLEARING, this.ids(CLEARING).at(-1) ?? 0, 'cnt', [])[1] ?? 0;

  getPersonalRankReward = (rank: number): RewardList => bandReward('lingmai_reward_personal_rank', rank);
  getGuildRankReward = (rank: number): RewardList => bandReward('lingmai_reward_guild_rank', rank);

  getRefreshMaxId = (): number => this.ids(REFRESH).at(-1) ?? 0;
  getRefreshCost = (n: number): number => this.col(REFRESH, Math.min(n + 1, this.getRefreshMaxId()), 'cost', 0);
  getRefreshAttrType = (n: number): number => this.col(REFRESH, Math.min(n + 1, this.getRefreshMaxId()), 'attr_type', 0);
}
