import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const ACTIVITY = 'kaifu_collecttaskactivity';
const TASKS = 'kaifu_collecttasklist';

/** The picture that is collected piece by piece, and the tasks that bring the pieces. */
export class CollectTaskCfg extends TableCfg {
  static ins = single(() => new CollectTaskCfg());
  /** Pieces of the picture. */
  static readonly MAX_ITEM_NUM = 16;

  GetAllPositions = (): number[] => Array.from({ length: CollectTaskCfg.MAX_ITEM_NUM }, (_, i) => i + 1);
  getAllItemIds = (): number[] => this.GetAllPositions().map((position) => this.getItemId(position));
  /** The item of a piece; -1 outside of the picture. */
  getItemId = (position: number): number => this.col(ACTIVITY, 1, `item_id_${position}`, -1);
  getFootprintId = (): number => this.col(ACTIVITY, 1, 'footprint_id', 0);
  getActivityName = (): string => this.col(ACTIVITY, 1, 'name', '');
  getActivityDesc = (): string => this.col(ACTIVITY, 1, 'desc', '');
  getActivityReward = (): RewardList => this.col(ACTIVITY, 1, 'reward', []);

  getAllTaskIds = (): number[] => this.ids(TASKS);
  getTaskReward = (id: number): RewardList => this.col(TASKS, id, 'reward', []);
  getTaskDesc = (id: number): string => this.col(TASKS, id, 'desc', '');
  getTaskCond = (id: number): number | undefined => this.col(TASKS, id, 'condition');
  /** Where the task is done; 0 where nothing leads there. */
  getTaskSkipId = (id: number): number => this.col(TASKS, id, 'skip_id', 0);
}
