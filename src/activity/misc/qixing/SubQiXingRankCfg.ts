import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const PLACES = 'qixinglz_rank';
const REWARDS = 'qixinglz_rank_reward';
type Band = readonly [from: number, to: number];

/** The race by draws in the game of the seven stars. */
export class SubQiXingRankCfg extends TableCfg {
  static ins = single(() => new SubQiXingRankCfg());

  private rowsOf(plan: number): number[] {
    return this.ids(REWARDS).filter((id) => this.col(REWARDS, id, 'plan') === plan);
  }
  private isFirst = (id: number): boolean => this.getRanking(id).every((place) => place === 1);
  /** The rows without that of the first place, which is shown apart. */
  getAllIds = (plan: number): number[] => this.rowsOf(plan).filter((id) => !this.isFirst(id));
  getFirstId = (plan: number): number | undefined => this.rowsOf(plan).find(this.isFirst);
  getRankReward = (id: number): RewardList => this.col<RewardList>(REWARDS, id, 'reward', []);
  getRanking = (id: number): Band => this.col<Band>(REWARDS, id, 'ranking', [0, 0]);
  /** The draws that a place needs; 0 past the last one. */
  getRankLimit(place: number): number {
    const row = this.ids(PLACES).find((id) => this.col(PLACES, id, 'ranking', 0) >= place);
    return row === undefined ? 0 : this.col(PLACES, row, 'lottert_count', 0);
  }
}
