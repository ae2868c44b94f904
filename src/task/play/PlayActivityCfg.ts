import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'playactlist';
/** They have entries of their own. */
const ELSEWHERE = [40010, 40012];

/** The daily events. pending: names, weekdays, rewards */
export class PlayActivityCfg extends TableCfg {
  static ins = single(() => new PlayActivityCfg());
  getIdsByType(type: number): number[] {
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'type') === type && !ELSEWHERE.includes(id));
  }
  /** A time of day. */
  getStartTimeStr = (activityId: number): string => this.col(TABLE, activityId, 'start_time', '');
}
