import type { AnyPanel } from '../../../app/PanelUILayer';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import type { ActivityTab, TabData } from '../../base/activityTabs';

/** Of the exchange; the other activities follow, tab by tab. */
const Tab_TjhlExchange = 541;

export const packIds: readonly number[] = [
  Activity.Activity_BgTjhlFlyGift,
  Activity.Activity_BgTjhlXiantongGift,
  Activity.Activity_BgTjhlXingjunGift,
  Activity.Activity_BgTjhlMountGift,
];
/** By activity, a badge that the first visit puts out. That of a shop is the one of its icon. */
const visits: Readonly<Record<number, number>> = {
  [Activity.Activity_BgTjhlExchange]: Badge.TjhlExchangeVisit,
  [Activity.Activity_BgTjhlFlyGift]: 1311,
  [Activity.Activity_BgTjhlXiantongGift]: 1312,
  [Activity.Activity_BgTjhlXingjunGift]: 1313,
  [Activity.Activity_BgTjhlMountGift]: 1314,
};

/** 0 for an activity without a page in that hub. */
export const tjhlTabOf = (activityId: number): number =>
  activityId >= Activity.Activity_BgTjhlExchange && activityId <= Activity.Activity_BgTjhlMountGift
    ? Tab_TjhlExchange + activityId - Activity.Activity_BgTjhlExchange
    : 0;
/** For a feature's `activityTabs`: a page of the good things from heaven. */
export const tjhlTab = (activityId: number, page: (data: TabData) => AnyPanel): ActivityTab => ({
  hub: Panel_TjhlActivityUI,
  tab: tjhlTabOf(activityId),
  acts: [activityId],
  page,
  visitDot: visits[activityId] ?? 0,
});
