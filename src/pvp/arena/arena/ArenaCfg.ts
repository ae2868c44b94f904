import type { RewardList } from '../../../common/item/records';
import { rowByLastKey } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

type Pair = RewardList[number];
const DAILY = 'arena_daily_rank';

/** What a place in the arena earns. */
export class ArenaCfg extends TableCfg {
  static ins = single(() => new ArenaCfg());

  /** Arena points and bound gold of each day. A band is named by its last place; the first one is for the first place alone. */
  getDailyAwardByRank(rank: number): readonly [score: Pair, bind: Pair] | undefined {
    const row = rowByLastKey<{ score: Pair; bind: Pair }>(DAILY, rank);
    const isFirstBand = row?.id === this.ids(DAILY)[0];
    return row && rank > 0 && isFirstBand === (rank === 1) ? [row.score, row.bind] : undefined;
  }
}
