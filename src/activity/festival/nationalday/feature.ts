/*
 * Registers the panels, dot rules, cell, message handler and tabs of the national day as one
 * feature. The festival tabs are made by a helper, whereas the two tabs among the wonderful
 * activities are written out with their hub, number, activity and dot. The points page and the
 * carnival page are reached from both places through the same factories.
 */
import type { Feature } from '../../../app/Feature';
import * as landDots from '../../../dot/rules/beautifulLand';
import * as dots from '../../../dot/rules/nationalDay';
import { Activity_WonderfulNationalDayCarnival, Activity_WonderfulNationalDayHigh } from '../../../ids/activities';
import { Panel_FestivalSunvoTipUI, Panel_NationalHighDescUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import type { TabData } from '../../base/activityTabs';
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

/** Among the wonderful activities. */
const Tab_WonderfulHigh = 254;
/**
 * Used with the wonderful panel as hub, apart from the tab constants of the festival.
 */
const Tab_WonderfulCarnival = 263;
const hub = Panel_WonderfulActivityUI;
/**
 * Takes the data of whichever tab opens it, so one factory does for both hubs.
 */
const carnivalPage = (data: TabData): SubNationalDayCarnivalUI => new SubNationalDayCarnivalUI(data);
/**
 * Without this data the page would fall back to the festival activity, even when opened from the
 * wonderful hub.
 */
const highPage = (data: TabData): SubNationalDayHighUI => new SubNationalDayHighUI(data);

/**
 * The object is checked against Feature without losing its exact type. In the last two tabs, acts
 * ties the entry to its own activity and must agree with the page beside it: the points activity
 * goes with highPage, the carnival with carnivalPage.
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
    { hub, tab: Tab_WonderfulHigh, acts: [Activity_WonderfulNationalDayHigh], page: highPage, dot: 553 },
    { hub, tab: Tab_WonderfulCarnival, acts: [Activity_WonderfulNationalDayCarnival], page: carnivalPage, dot: 947 },
  ],
} satisfies Feature;
