import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalShop';
import { festivalTab, Tab_Convert } from '../festivalTabs';
import { FestivalConvertMsgHdlr } from './FestivalConvertMsgHdlr';
import { SubFestivalConvertUI } from './SubFestivalConvertUI';

export const festivalShop = {
  dots,
  handlers: [FestivalConvertMsgHdlr],
  activityTabs: [festivalTab(Tab_Convert, (data) => new SubFestivalConvertUI(data))],
} satisfies Feature;
