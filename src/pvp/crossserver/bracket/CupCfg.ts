import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';

/** What one of the three sizes of a bet costs, and what it brings. */
export interface Stake {
  cost: number;
  /** The attribute type of the currency. */
  cost_type: number;
  reward_win: RewardList;
  reward_fail: RewardList;
}

/** The bets of a cup. Where no row tells a price, there is nothing to bet. */
export abstract class CupCfg extends TableCfg {
  protected abstract stake(betType: number, isAddBet: boolean): Stake | undefined;
  abstract getBetIds(): number[];
  getAddBetIds(): number[] {
    return [];
  }

  getBetCost = (betType: number): number | undefined => this.stake(betType, false)?.cost;
  getBetCostType = (betType: number): number => this.stake(betType, false)?.cost_type ?? 0;
  getBetRewardWin = (betType: number): RewardList => this.stake(betType, false)?.reward_win ?? [];
  getBetRewardFail = (betType: number): RewardList => this.stake(betType, false)?.reward_fail ?? [];
  /** The price of raising a bet. */
  getAddBetCost = (betType: number): number | undefined => this.stake(betType, true)?.cost;
  getAddBetCostType = (betType: number): number => this.stake(betType, true)?.cost_type ?? 0;
  getAddBetRewardWin = (betType: number): RewardList => this.stake(betType, true)?.reward_win ?? [];
  getAddBetRewardFail = (betType: number): RewardList => this.stake(betType, true)?.reward_fail ?? [];
}
