import type { RewardList } from '../../common/item/records';
import { rowByLastKey } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const SCORE_RANKS = 'kuafufishery_rankreward';
const FISH_KING_RANKS = 'kuafufishery_fishking_rankreward';

interface Band {
  reward: RewardList;
  reward_desc?: string;
}
/** Bands of places are named by their last one. */
const bandOf = (table: string, place: number): Band | undefined => (place > 0 ? rowByLastKey<Band>(table, place) : undefined);

/** The fishery of all servers: which items are fish, and what places in its two rankings win. */
export class KuafuFisheryCfg extends TableCfg {
  static ins = single(() => new KuafuFisheryCfg());

  getRankRewardByRank = (place: number): RewardList | undefined => bandOf(SCORE_RANKS, place)?.reward;
  getLastRank = (): number => this.ids(SCORE_RANKS).at(-1) ?? 0;
  getFishKingRankRewardIds = (): number[] => this.ids(FISH_KING_RANKS);
  getFishKingRankRewardByRank = (place: number): RewardList | undefined => bandOf(FISH_KING_RANKS, place)?.reward;
  getFishKingRewardDescByRank = (place: number): string | undefined => bandOf(FISH_KING_RANKS, place)?.reward_desc;
  getAllFishItemIds = (): number[] => this.ids('kuafufishery_score');
}
