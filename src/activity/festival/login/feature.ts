/*
 * Registers the two login pages and their badge rules with the app. The login page has one tab, in
 * the festival's hub; the phrase page has two, since a wonderful activity uses the same panel
 * class.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalLogin';
import { Activity_WonderfulLoginToken } from '../../../ids/activities';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { festivalTab, Tab_Login, Tab_LoginToken } from '../festivalTabs';
import { SubFestivalLoginUI } from './SubFestivalLoginUI';
import { SubLoginTokenUI } from './SubLoginTokenUI';

export const festivalLogin = {
  dots,
  activityTabs: [
    festivalTab(Tab_Login, (data) => new SubFestivalLoginUI(data)),
    festivalTab(Tab_LoginToken, (data) => new SubLoginTokenUI(data)),
    wonderfulTab(Activity_WonderfulLoginToken, (data) => new SubLoginTokenUI(data)),
  ],
} satisfies Feature;
