/*
 * Gathers what the national day adds to the app into one object: dot rules, panels, a cell, a
 * message handler and activity tabs. The carnival, the points page and the gift page appear twice,
 * once under the festival and once among the wonderful activities, with the same page class behind
 * both entries.
 */
import type { Feature } from '../../../app/Feature';
import * as landDots from '../../../dot/rules/beautifulLand';
import * as dots from '../../../dot/rules/nationalDay';
import {
  Activity_WonderfulFestivalGift_4042,
  Activity_WonderfulNationalDayCarnival,
  Activity_WonderfulNationalDayHigh,
} from '../../../ids/activities';
import { Panel_FestivalSunvoTipUI, Panel_NationalHighDescUI } from '../../../ids/panels';
import type { TabData } from '../../base/activityTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import * as Tab from '../festivalTabs';
import { FestivalSunvoTipUI } from './FestivalSunvoTipUI';
import { LandCardCell } from './LandCardCell';
import { NationalDayMsgHdlr } from './NationalDayMsgHdlr';
import { NationalHighDescUI } from './NationalHighDescUI';
import { SubBeautifulLandUI } from './SubBeautifulLandUI';
import { SubNationalDayBlessUI } from './SubNationalDayBlessUI';
import { SubNationalDayCarnivalUI } from './SubNationalDayCarnivalUI';
import { SubNationalDayGiftUI } from './SubNationalDayGiftUI';
import { SubNationalDayHighUI } from './SubNationalDayHighUI';

/**
 * Shared by the festival tab and the wonderful one, so both entries build the page in the same
 * way.
 */
const carnivalPage = (data: TabData): SubNationalDayCarnivalUI => new SubNationalDayCarnivalUI(data);
/**
 * The data has to be passed on: the page takes its activity id from it and would otherwise show
 * the points of the festival activity in the wonderful tab too.
 */
const highPage = (data: TabData): SubNationalDayHighUI => new SubNationalDayHighUI(data);

/**
 * The check by satisfies keeps the exact type of the object while still holding it to Feature. The
 * gift page gets no data from its festival entry, but does from its wonderful one.
 */
export const nationalDay = {
  dots: [dots, landDots],
  panels: { [Panel_NationalHighDescUI]: NationalHighDescUI, [Panel_FestivalSunvoTipUI]: FestivalSunvoTipUI },
  cells: { LandCardCell },
  handlers: [NationalDayMsgHdlr],
  activityTabs: [
    Tab.festivalTab(Tab.Tab_NationalDayCarnival, carnivalPage),
    Tab.festivalTab(Tab.Tab_NationalDayHigh, highPage),
    Tab.festivalTab(Tab.Tab_NationalDayBless, (data) => new SubNationalDayBlessUI(data)),
    Tab.festivalTab(Tab.Tab_NationalDayGift, () => new SubNationalDayGiftUI()),
    Tab.festivalTab(Tab.Tab_BeautifulLand, (data) => new SubBeautifulLandUI(data)),
    wonderfulTab(Activity_WonderfulNationalDayHigh, highPage),
    wonderfulTab(Activity_WonderfulNationalDayCarnival, carnivalPage),
    wonderfulTab(Activity_WonderfulFestivalGift_4042, (data) => new SubNationalDayGiftUI(data)),
  ],
} satisfies Feature;
