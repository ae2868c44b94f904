/*
 * Registers the three ranking tabs and their dot rules with the app. Each tab pairs an activity id
 * with a factory, so a panel is built only when its factory is called with the tab's data.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/wonderfulRank';
import * as Activity from '../../../ids/activities';
import { wonderfulTab } from '../wonderfulTabs';
import { SubCrossServerCsmRankUI } from './SubCrossServerCsmRankUI';
import { SubCrossServerFcRankUI } from './SubCrossServerFcRankUI';
import { SubWonderfulFaxiangRankUI } from './SubWonderfulFaxiangRankUI';

/**
 * satisfies checks the shape against Feature but keeps the exact type of the object for its
 * importers.
 */
export const wonderfulRank = {
  activityTabs: [
    wonderfulTab(Activity.Activity_WonderfulStrongestFaxiangRank, (data) => new SubWonderfulFaxiangRankUI(data)),
    wonderfulTab(Activity.Activity_WonderfulCrossServerConsumeRank, (data) => new SubCrossServerCsmRankUI(data)),
    wonderfulTab(Activity.Activity_WonderfulCrossServerFcRank, (data) => new SubCrossServerFcRankUI(data)),
  ],
  dots,
} satisfies Feature;
