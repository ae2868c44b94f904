import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'playactlist';
/** They have entries of their own. */
const ELSEWHERE = [40010, 40012];

/** The daily events. pending: their rewards and finals */
export class PlayActivityCfg extends TableCfg {
  static ins = single(() => new PlayActivityCfg());
  getIdsByType(type: number): number[] {
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'type') === type && !ELSEWHERE.includes(id));
  }
  getName = (activityId: number): string => this.col(TABLE, activityId, 'name', '');
  /** Times of day. */
  getStartTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'start_time', '');
  getCloseTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'close_time', '');
  getTimeStr = (activityId: number): string => `${this.getStartTimeStr(activityId)}~${this.getCloseTimeStr(activityId)}`;
  /** Weekdays, Monday is 1. */
  getWeek = (activityId: number): readonly number[] => this.col<readonly number[]>(TABLE, activityId, 'week', []);
}
