import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { MathUtil } from '../../engine/MathUtil';
import { single } from '../../platform/single';

const TABLE = 'guild_maptask';
/** The two tasks on the guild's map. */
export const MapTask_Collect = 1;
export const MapTask_Monster = 2;

export class GuildMapTaskCfg extends TableCfg {
  static ins = single(() => new GuildMapTaskCfg());
  getAward = (kind: number): RewardList => this.col<RewardList>(TABLE, kind, 'award', []);
  /** How often the task has to be done. */
  getSchedule = (kind: number): number => this.col(TABLE, kind, 'schedule', 0);
  /** Gold for having it done at once, and bound gold for doing it again. */
  getCompleteCost = (kind: number): number | undefined => this.col<number>(TABLE, kind, 'complete_cost');
  getResetCost = (kind: number): number | undefined => this.col<number>(TABLE, kind, 'reset_cost');
  getResetCount = (kind: number): number => this.col(TABLE, kind, 'reset_count', 0);
  /** One of the task's places on the map, by chance. */
  calcRandPos(kind: number): readonly [x: number, y: number] | undefined {
    const places = this.col<readonly (readonly [number, number])[]>(TABLE, kind, 'rand_pos', []);
    return places[MathUtil.randInRange(0, places.length - 1)];
  }
}
