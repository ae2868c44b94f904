import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'playactlist';
/** Events that are left out here, since they have entries of their own. */
const ELSEWHERE = [40010, 40012];

/** When the daily events take place and what they bring. Weekdays: Monday is 1, Sunday 7. */
export class PlayActivityCfg extends TableCfg {
  static ins = single(() => new PlayActivityCfg());
  getIdsByType(type: number): number[] {
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'type') === type && !ELSEWHERE.includes(id));
  }
  getName = (activityId: number): string => this.col(TABLE, activityId, 'name', '');
  getType = (activityId: number): number => this.col(TABLE, activityId, 'type', 0);
  getIconUrl = (activityId: number): string => this.image('playActivity', this.col<string>(TABLE, activityId, 'icon'));
  /** Times of day, "20:30". */
  getStartTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'start_time', '');
  getCutoffTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'cutoff_time', '');
  getCloseTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'close_time', '');
  getTimeStr = (activityId: number): string => `${this.getStartTimeStr(activityId)}~${this.getCloseTimeStr(activityId)}`;
  getWeek = (activityId: number): readonly number[] => this.col<readonly number[]>(TABLE, activityId, 'week', []);
  getReward = (activityId: number): RewardList => this.col<RewardList>(TABLE, activityId, 'reward', []);
  /** The weekday of the finals, 0 for an event without them. */
  getFinalWeek = (activityId: number): number => this.col(TABLE, activityId, 'finals_week', 0);
  getFinalStartTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'finals_start_time', '');
  getFinalCloseTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'finals_close_time', '');
}
