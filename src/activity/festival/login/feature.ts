import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalLogin';
import { festivalTab, Tab_Login } from '../festivalTabs';
import { SubFestivalLoginUI } from './SubFestivalLoginUI';

export const festivalLogin = {
  dots,
  activityTabs: [festivalTab(Tab_Login, (data) => new SubFestivalLoginUI(data))],
} satisfies Feature;
