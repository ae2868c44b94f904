import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

interface MilestoneRow {
  kun_id: number;
  plan: number;
  /** The percentage of the awakening that earns the reward. */
  percent: number;
  reward: RewardList;
}
const MILESTONES = 'animals_wake_up_reward';

/** How kun are awakened in an event: what opens each, and the rewards on its way. */
export class AnimalsAwakeCfg extends TableCfg {
  static ins = single(() => new AnimalsAwakeCfg());

  getAwakeRewardAllIds(kunId: number, plan: number): number[] {
    return this.ids(MILESTONES).filter((id) => {
      const row = this.row<MilestoneRow>(MILESTONES, id);
      return row?.kun_id === kunId && row.plan === plan;
    });
  }
  getAwakePercnetInfo = (kunId: number, plan: number): number[] => this.getAwakeRewardAllIds(kunId, plan).map((id) => this.getAwakePercent(id));
  /** The rewards, by the percentage that earns them. */
  getAwakeRewardInfos = (kunId: number, plan: number): Map<number, RewardList> =>
    new Map(this.getAwakeRewardAllIds(kunId, plan).map((id) => [this.getAwakePercent(id), this.getAwakeRewards(id)]));
  /** The percentage of a row; a row that does not exist is never reached. */
  getAwakePercent = (id: number): number => this.col(MILESTONES, id, 'percent', Infinity);
  getAwakeRewards = (id: number): RewardList => this.col(MILESTONES, id, 'reward', []);

  /** The item that opens a kun; 0 for none. */
  getActiveNeedItemIdByYishouId = (kunId: number): number => this.col('huakun_active_cost', kunId, 'itemId', 0);
  getAllLinshiItemIds = (): readonly number[] => this.col<number[]>('animals_awake_linshi_itemids', 1, 'item_ids', []);
  /** An item that the event uses up while it runs. */
  isLinshiActiveItem(itemId: number): boolean {
    return this.getAllLinshiItemIds().includes(itemId);
  }
}
