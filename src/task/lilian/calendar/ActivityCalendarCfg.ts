import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const DAY = 'activitycalendar_day';
const TIME = 'activitycalendar_time';
const BOX = 'activitycalendar_reward';
const WEEK = 'activitycalendar_week';
type Pair = readonly [itemId: number, count: number];

/** The calendar: activities of the whole day, those of fixed hours, and the rewards for activity points. */
export class ActivityCalendarCfg extends TableCfg {
  static ins = single(() => new ActivityCalendarCfg());

  getDayActivityIds = (): number[] => this.ids(DAY);
  getDayActivityName = (id: number): string => this.col(DAY, id, 'name', '');
  getDayActivityIconUrl = (id: number): string => this.image('playActivity', this.col<string>(DAY, id, 'icon'));
  /** The mark of the activity: 2 for much experience, 3 for rich yield. */
  getDayActivityType = (id: number): number => this.col(DAY, id, 'type', 0);
  /** How often a day it earns points. */
  getDayActivityActiveTimes = (id: number): number => this.col(DAY, id, 'active_times', 0);
  /** Points each time. */
  getDayActivityActiveExp = (id: number): number => this.col(DAY, id, 'active_exp', 0);
  getDayActivitySkipId = (id: number): number => this.col(DAY, id, 'skip_id', 0);
  getDayActivityOrder = (id: number): number => this.col(DAY, id, 'order', 0);
  getDayActivityFindType = (id: number): readonly number[] => this.col<readonly number[]>(DAY, id, 'find_type', []);

  getTimeActivityIds = (): number[] => this.ids(TIME);
  getTimeActivityName = (id: number): string => this.col(TIME, id, 'name', '');
  getTimeActivityIconUrl = (id: number): string => this.image('playActivity', this.col<string>(TIME, id, 'icon'));
  getTimeActivityActiveTimes = (id: number): number => this.col(TIME, id, 'active_times', 0);
  getTimeActivityActiveExp = (id: number): number => this.col(TIME, id, 'active_exp', 0);
  getTimeActivitySkipId = (id: number): number => this.col(TIME, id, 'skip_id', 0);
  getTimeActivityOrder = (id: number): number => this.col(TIME, id, 'order', 0);
  getTimeActivityFindType = (id: number): readonly number[] => this.col<readonly number[]>(TIME, id, 'find_type', []);
  /** Times of day, "20:30". */
  getTimeActivityStartTime = (id: number): string => this.col(TIME, id, 'start_time', '');
  getTimeActivityEndTime = (id: number): string => this.col(TIME, id, 'end_time', '');
  getTimeActivityOpenDays = (id: number): readonly number[] => this.col<readonly number[]>(TIME, id, 'open_days', []);

  /** Points for a box of the day; nothing reaches a box without a row. */
  getAcitive = (rewardId: number): number | undefined => this.col(BOX, rewardId, 'active');
  getReward = (rewardId: number): Pair | undefined => this.col(BOX, rewardId, 'reward');

  getWeekAllIds = (): number[] => this.ids(WEEK);
  getWeekActive = (id: number): number | undefined => this.col(WEEK, id, 'active');
  /** A table may name one pair alone. */
  getWeekRewards(id: number): RewardList {
    const reward = this.col<RewardList | Pair>(WEEK, id, 'reward', []);
    return (typeof reward[0] === 'number' ? [reward] : reward) as RewardList;
  }
}
