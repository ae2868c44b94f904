import type { AnyPanel } from '../../../app/PanelUILayer';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import type { ActivityTab, TabData } from '../../base/activityTabs';

/** The tab of the exchange; those of the other activities follow. */
const Tab_TjhlExchange = 541;

export const packIds: readonly number[] = [
  Activity.Activity_BgTjhlFlyGift,
  Activity.Activity_BgTjhlXiantongGift,
  Activity.Activity_BgTjhlXingjunGift,
  Activity.Activity_BgTjhlMountGift,
];
/** The badges that a first visit puts out, by activity. That of a shop is the one of its icon. */
const visits: Readonly<Record<number, number>> = {
  [Activity.Activity_BgTjhlExchange]: Badge.TjhlExchangeVisit,
  [Activity.Activity_BgTjhlFlyGift]: Badge.TjhlFlyGift,
  [Activity.Activity_BgTjhlXiantongGift]: Badge.TjhlXiantongGift,
  [Activity.Activity_BgTjhlXingjunGift]: Badge.TjhlXingjunGift,
  [Activity.Activity_BgTjhlMountGift]: Badge.TjhlMountGift,
};

/** The activity's tab in the hub; 0 for one without a page there. */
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
