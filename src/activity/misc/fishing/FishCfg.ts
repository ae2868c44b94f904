import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const FISH = 'fishing_activity_base';
const COST = 'fishing_activity_cost';
const RANK = 'fishing_activity_rank';
const RECHARGE = 'fishing_recharge_reward';
export const Area_Blue = 1;
export const Area_Green = 2;

/** The fish, the rods and what places in the ranking win. */
export class FishCfg extends TableCfg {
  static ins = single(() => new FishCfg());

  /** Gold for a rod; for the first, that of one more fishing. */
  getCost(type: number): number {
    if (type === 1) return GlobalUtil.ins().getValue('fishing_activity_buy_cost');
    return type === 2 || type === 3 ? this.col(COST, type, 'cost', 0) : 0;
  }
  getTicketCost = (type: number): number => this.col(COST, type === 1 ? 2 : type, 'ticket', 0);

  /** The last place that wins something: each row is named by the last place of its band. */
  getMaxRank = (): number => this.ids(RANK).at(-1) ?? 0;
  getRankReward(rank: number): RewardList {
    const place = Math.min(rank, this.getMaxRank());
    const band = this.ids(RANK).find((id) => id >= place);
    return band === undefined ? [] : this.col(RANK, band, 'reward', []);
  }

  getFishBaseCnfIds = (): number[] => this.ids(FISH);
  getFishShowReward = (id: number): RewardList => this.col(FISH, id, 'show_reward', []);
  getFishName = (id: number): string => this.col(FISH, id, 'ranking', '');
  getFishPoints = (id: number): number => this.col(FISH, id, 'points', 0);
  getQuality = (id: number): number => this.col(FISH, id, 'quality', 1);
  getFishBigIcon = (id: number): string => this.image('fish', this.col<string>(FISH, id, 'icon'));
  getFishIcon = (id: number): string => this.image('fish', this.col<string>(FISH, id, 'icon2'));
  /** How much of what a rod catches in an area is of the better quality: 0 to 1. */
  getBetterShare(rodType: number, area: number, better: number): number {
    const column = `rod${rodType}_${area === Area_Blue ? 'blue' : 'green'}`;
    const weigh = (ids: readonly number[]): number => ids.reduce((sum, id) => sum + this.col(FISH, id, column, 0), 0);
    const fish = this.getFishBaseCnfIds();
    return weigh(fish.filter((id) => this.getQuality(id) === better)) / (weigh(fish) || 1);
  }
}

/** Rewards for recharging while the fishing lasts. */
export class FishRechCfg extends TableCfg {
  static ins = single(() => new FishRechCfg());
  getAllIds = (): number[] => this.ids(RECHARGE);
  getRmb = (id: number): number | undefined => this.col(RECHARGE, id, 'money');
  getReward = (id: number): RewardList => this.col(RECHARGE, id, 'reward', []);
}
