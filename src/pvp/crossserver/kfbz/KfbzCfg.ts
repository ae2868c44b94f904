import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { CupCfg, type Stake } from '../bracket/CupCfg';
import { KfbzUtil } from './KfbzUtil';

const BETS = 'kfbz_bet';
const RAISES = 'kfbz_add_bet';
const SCORE_RANKS = 'kfbz_score_rank_reward';
const SEASON = 'kfbz_season_rank_reward';
const PRICES = 'kfbz_buy_cost_money';
const Zan_Mobai = 1;
const Zan_DianZan = 2;

/** Bets cost more from stage to stage; between the stages there are none. */
export class KfbzCfg extends CupCfg {
  static ins = single(() => new KfbzCfg());
  getBetIds(): number[] {
    return this.betTypes(BETS);
  }
  override getAddBetIds(): number[] {
    return this.betTypes(RAISES);
  }
  private betTypes(table: string): number[] {
    return [...new Set(this.ids(table).map((id) => this.col<number>(table, id, 'bet_type', 0)))];
  }
  protected stake(bet_type: number, isAddBet: boolean): Stake | undefined {
    return this.at(isAddBet ? RAISES : BETS, { game_state: KfbzUtil.getBetType(), bet_type });
  }

  getScoreRankRewardIds = (): number[] => this.ids(SCORE_RANKS);
  getScoreRankRewardById = (id: number): RewardList => this.col<RewardList>(SCORE_RANKS, id, 'reward', []);
  /** The first and the last place that it is for. */
  getScoreRankById = (id: number): readonly [first: number, last: number] => this.col(SCORE_RANKS, id, 'rank', [0, 0]);
  /** The rows of the season's rewards, each twice: for who wins, and for who loses. */
  getSeasonRewardIds = (): number[] => this.ids(SEASON).flatMap((id) => [id, id]);
  getSeasonRewardById = (id: number, win: boolean): RewardList => this.col<RewardList>(SEASON, id, win ? 'win_reward' : 'fail_reward', []);
  getSeasonRewardTitleById = (id: number, win: boolean): string => this.col(SEASON, id, win ? 'win_desc' : 'fail_desc', '');
  /** The reward for worshipping the overlord. */
  getMobaiReward = (): RewardList => this.zanReward(Zan_Mobai);
  /** The reward of the overlord, who likes himself instead. */
  getDianZanReward = (): RewardList => this.zanReward(Zan_DianZan);
  private zanReward(row: number): RewardList {
    return this.col<RewardList>('kfbz_zan_reward', row, 'reward', []);
  }
  /** The most battle times that a role can hold. */
  getMaxPowetCount = (): number => GlobalUtil.ins().getValue('kfbz_max_power_count');
  /** Gold for the next battle time, which is the so-manieth that is bought; 0 where no row tells it. */
  getNowBuyCost(purchaseNo: number): number {
    const row = this.ids(PRICES).find((id) => {
      const [from, to] = this.col<readonly [number, number]>(PRICES, id, 'count', [0, 0]);
      return purchaseNo >= from && purchaseNo <= to;
    });
    return row === undefined ? 0 : this.col(PRICES, row, 'cost', 0);
  }
}
