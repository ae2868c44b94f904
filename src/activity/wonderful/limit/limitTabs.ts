/*
 * Gives each limited activity its place in the hub and joins it with the function that builds its
 * page. The numbers here are those by which the hub names and keeps its pages.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_LimitActivityUI } from '../../../ids/panels';
import type { ActivityTab, TabData } from '../../base/activityTabs';

/**
 * The gift activity has no visit badge, so its tab is made without one.
 */
const places: Readonly<Record<number, Pick<ActivityTab, 'tab' | 'visitDot'>>> = {
  [Activity.Activity_LimitActivity_11001]: { tab: 294, visitDot: Badge.LimitRechargeVisit },
  [Activity.Activity_LimitDailyRecharge]: { tab: 295, visitDot: Badge.LimitDailyRechargeVisit },
  [Activity.Activity_LimitGift]: { tab: 296 },
};
/** For a feature's `activityTabs`: the page of a limited activity. */
export const limitTab = (activityId: number, page: (data: TabData) => AnyPanel): ActivityTab => ({
  hub: Panel_LimitActivityUI,
  acts: [activityId],
  page,
  ...places[activityId]!,
});
