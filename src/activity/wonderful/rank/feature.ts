import type { Feature } from '../../../app/Feature';
import { Activity_WonderfulStrongestFaxiangRank } from '../../../ids/activities';
import { Panel_WonderfulActivityUI } from '../../../ids/panels';
import { SubWonderfulFaxiangRankUI } from './SubWonderfulFaxiangRankUI';

const Tab_StrongestFaxiangRank = 289;

export const wonderfulRank = {
  activityTabs: [
    {
      hub: Panel_WonderfulActivityUI,
      tab: Tab_StrongestFaxiangRank,
      acts: [Activity_WonderfulStrongestFaxiangRank],
      page: (data) => new SubWonderfulFaxiangRankUI(data),
    },
  ],
} satisfies Feature;
