/*
 * Offers the recharge pages of the festival and of the wonderful activities as tabs, along with
 * their badge rules. An entry pairs a tab with a factory, which gets the tab's data and builds the
 * page from it. Three of the page classes serve both kinds of tab, so a change to one of those
 * shows in both places.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalRecharge';
import * as Activity from '../../../ids/activities';
import { planOf } from '../../base/ActivityTimes';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import * as Tab from '../festivalTabs';
import { SubFestivalContinuousRchgUI } from './SubFestivalContinuousRchgUI';
import { SubFestivalRechargeUI } from './SubFestivalRechargeUI';
import { SubFestivalSingleRechargeUI } from './SubFestivalSingleRechargeUI';
import { SubFestivalThreeTimesRechUI } from './SubFestivalThreeTimesRechUI';
import { SubQixiBigGiftUI } from './SubQixiBigGiftUI';

/** The festival that packs its rewards into boxes. */
const PLAN_WITH_BOXES = 5;

/**
 * The plan is looked up when the factory runs, not when this object is made, so the recharge tab
 * follows the plan known at that moment: plan 5 builds the page with boxes, any other plan the
 * ordinary one.
 */
export const festivalRecharge = {
  dots,
  activityTabs: [
    Tab.festivalTab(Tab.Tab_Recharge, (data) =>
      planOf(data.activityId) === PLAN_WITH_BOXES ? new SubQixiBigGiftUI(data) : new SubFestivalRechargeUI(data),
    ),
    Tab.festivalTab(Tab.Tab_ContinuousRecharge, (data) => new SubFestivalContinuousRchgUI(data)),
    Tab.festivalTab(Tab.Tab_SingleRecharge, (data) => new SubFestivalSingleRechargeUI(data)),
    wonderfulTab(Activity.Activity_WonderfulTotalRecharge_4066, (data) => new SubFestivalRechargeUI(data)),
    wonderfulTab(Activity.Activity_WonderfulSingleRecharge, (data) => new SubFestivalSingleRechargeUI(data)),
    wonderfulTab(Activity.Activity_WonderfulThreeTimesRecharge, (data) => new SubFestivalThreeTimesRechUI(data)),
    Tab.festivalTab(Tab.Tab_ThreeTimesRecharge, (data) => new SubFestivalThreeTimesRechUI(data)),
  ],
} satisfies Feature;
