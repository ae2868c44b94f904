import { TableCfg } from '../../common/TableCfg';
import * as Activity from '../../ids/activities';
import { single } from '../../platform/single';
import { planOf } from '../base/ActivityTimes';

/** The activities of festivals, which look and stand otherwise at each of them. */
export const FestivalActivityList: ReadonlySet<number> = new Set(Object.values(Activity).filter((id) => id > 5000 && id < 6000));

/** How activities look and stand at the festival that is celebrated now. */
export class FestivalActivityCfg extends TableCfg {
  static ins = single(() => new FestivalActivityCfg());
  /** The icon that an activity has at a festival; 0 for its usual one. */
  getIcon = (activityId: number): number => this.col('festival_activity_icon', activityId, `icon${planOf(activityId)}`, 0);
  getOrder = (activityId: number): number => this.col('festival_activity_order', activityId, `order${planOf(activityId)}`, 0);
}
