import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/beautifulLand';
import { Panel_FestivalSunvoTipUI } from '../../../ids/panels';
import { festivalTab, Tab_BeautifulLand } from '../festivalTabs';
import { FestivalSunvoTipUI } from './FestivalSunvoTipUI';
import { LandCardCell } from './LandCardCell';
import { SubBeautifulLandUI } from './SubBeautifulLandUI';

export const nationalDay = {
  panels: { [Panel_FestivalSunvoTipUI]: FestivalSunvoTipUI },
  cells: { LandCardCell },
  dots,
  activityTabs: [festivalTab(Tab_BeautifulLand, (data) => new SubBeautifulLandUI(data))],
} satisfies Feature;
