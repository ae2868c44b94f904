import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import type { RewardList } from '../../../common/item/records';
import type { RewardEffectEntry } from '../../../common/item/rewardCells';
import { sortBy } from '../../../common/lists/sortBy';
import { SN } from '../../../boot/SN';
import { getCnfIdsByPlan } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_KaifuLuckyBoxNew } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';
import { LuckyBoxNewMgr } from './LuckyBoxNewMgr';

const ITEMS = 'luck_box_reward';
const COSTS = 'lucky_box_open_cost';
/** The effect on prizes that the table marks. */
const SPARKLE = 114;
/** Rewards that are still ahead come before all others. */
const AHEAD = 100;
export interface BoxReward {
  itemId: number;
  count: number;
  /** Enough boxes were opened for the reward. */
  isReached: boolean;
}

/** The lucky boxes: their prizes, their prices, and the rewards for opening many. */
export class LuckyBoxNewCfg extends TableCfg {
  static ins = single(() => new LuckyBoxNewCfg());

  /** The rows of the running plan. */
  getAllIds = (table: string): number[] => getCnfIdsByPlan(SN.CNF(table), planOf(Activity_KaifuLuckyBoxNew));
  /** The prizes that the boxes may hold, by their places. */
  getPrizes(): RewardEffectEntry[] {
    const ids = sortBy(this.getAllIds(ITEMS), (id) => this.col(ITEMS, id, 'position', 0));
    return ids.map((id) => ({
      data: [this.col(ITEMS, id, 'item_id', 0), this.col(ITEMS, id, 'item_count', 1)],
      reward_effect: this.col(ITEMS, id, 'reward_effect', 0) && SPARKLE,
    }));
  }

  getDrawCfgIds = (): number[] => this.getAllIds(COSTS);
  /** The opening from which a row holds. */
  getTimes = (id: number): number => this.col(COSTS, id, 'times', 0);
  getCostGold = (id: number): number | undefined => this.col(COSTS, id, 'cost');
  getCostScore = (id: number): number | undefined => this.col(COSTS, id, 'cost_score');
  getReward = (id: number): RewardList => this.col<RewardList>(COSTS, id, 'reward', []);
  isBigReward = (id: number): boolean => this.col<number>(COSTS, id, 'is_big_reward') === 1;
  /** The openings that earn the last of these rewards. */
  getMaxTimes = (): number => this.getTimes(this.getDrawCfgIds().at(-1) ?? 0);
  getBoxTotalNum = (): number => this.getMaxTimes();
  /** The row with the price of the n-th opening. */
  getCostId = (n: number): number | undefined => this.getDrawCfgIds().findLast((id) => this.getTimes(id) <= n);

  private toReward(id: number, [itemId = 0, count = 0]: readonly number[]): BoxReward {
    return { itemId, count, isReached: LuckyBoxNewMgr.ins().getOpenedBoxNum() >= this.getTimes(id) };
  }
  getSuperReward(): BoxReward | undefined {
    const id = this.getDrawCfgIds().find(this.isBigReward);
    const [first] = id === undefined ? [] : this.getReward(id);
    return id !== undefined && first ? this.toReward(id, first) : undefined;
  }
  /** Rewards for opened boxes: those ahead first, the precious ones before the others. */
  getCommonRewards(): BoxReward[] {
    const rewards = this.getDrawCfgIds().flatMap((id) =>
      this.getReward(id)
        .slice(this.isBigReward(id) ? 1 : 0)
        .map((pair) => this.toReward(id, pair)),
    );
    return sortBy(rewards, ({ itemId, isReached }) => -BagCfg.ins().getItemQuality(itemId) - (isReached ? 0 : AHEAD));
  }
  /** Days for which the boxes are announced. */
  getNoticeDays = (): number => GlobalUtil.ins().getValue('lucky_box_trailer_time');
}
