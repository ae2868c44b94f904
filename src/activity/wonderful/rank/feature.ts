import type { Feature } from '../../../app/Feature';
import { Activity_WonderfulStrongestFaxiangRank } from '../../../ids/activities';
import { wonderfulTab } from '../wonderfulTabs';
import { SubWonderfulFaxiangRankUI } from './SubWonderfulFaxiangRankUI';

export const wonderfulRank = {
  activityTabs: [wonderfulTab(Activity_WonderfulStrongestFaxiangRank, (data) => new SubWonderfulFaxiangRankUI(data))],
} satisfies Feature;
