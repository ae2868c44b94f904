import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

interface MilestoneRow {
  kun_id: number;
  plan: number;
  /** Of the awakening. */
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
  /** By percentage. */
  getAwakeRewardInfos = (kunId: number, plan: number): Map<number, RewardList> =>
    new Map(this.getAwakeRewardAllIds(kunId, plan).map((id) => [this.getAwakePercent(id), this.getAwakeRewards(id)]));
  /** Of a row that does not exist: never reached. */
  getAwakePercent = (id: number): number => this.col(MILESTONES, id, 'percent', Infinity);
  getAwakeRewards = (id: number): RewardList => this.col(MILESTONES, id, 'reward', []);

  /** 0 for a kun that no item opens. */
  getActiveNeedItemIdByYishouId = (kunId: number): number => this.col('huakun_active_cost', kunId, 'itemId', 0);
  getAllLinshiItemIds = (): readonly number[] => this.col<number[]>('animals_awake_linshi_itemids', 1, 'item_ids', []);
  /** An item that the event uses up while it runs. */
  isLinshiActiveItem(itemId: number): boolean {
    return this.getAllLinshiItemIds().includes(itemId);
  }
}
