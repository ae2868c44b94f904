/*
 * Gathers what the exchange page and the star shop give to the app in one object: dot rules, the
 * preview panel, message handlers, the shop's entry and the activity tabs. One exchange page class
 * serves both the festival and the wonderful hub, while the star shop gets its tab here for the
 * festival hub.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalShop';
import { Activity_FestivalThanksgivingShop, Activity_WonderfulFestivalConvert } from '../../../ids/activities';
import { Panel_SubThanksgivingShopPreviewUI } from '../../../ids/panels';
import { Shop_Thanksgiving } from '../../../ids/shops';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { festivalTab, Tab_Convert, Tab_ThanksgivingShop } from '../festivalTabs';
import { FestivalConvertMsgHdlr } from './FestivalConvertMsgHdlr';
import { FestivalThanksgivingShopCfg } from './FestivalThanksgivingShopCfg';
import { FestivalThanksgivingShopMgr } from './FestivalThanksgivingShopMgr';
import { SubFestivalConvertUI } from './SubFestivalConvertUI';
import { SubThanksgivingShopPreviewUI } from './SubThanksgivingShopPreviewUI';
import { SubThanksgivingShopUI } from './SubThanksgivingShopUI';
import { ThanksgivingShopMsgHdlr } from './ThanksgivingShopMsgHdlr';

/**
 * `cfg` and `mgr` are handed over as uncalled functions, so the instances are fetched when
 * somebody needs them. `satisfies` checks the shape but keeps the exact types of the entries.
 */
export const festivalShop = {
  dots,
  panels: { [Panel_SubThanksgivingShopPreviewUI]: SubThanksgivingShopPreviewUI },
  handlers: [FestivalConvertMsgHdlr, ThanksgivingShopMsgHdlr],
  shops: {
    [Shop_Thanksgiving]: {
      cfg: FestivalThanksgivingShopCfg.ins,
      mgr: FestivalThanksgivingShopMgr.ins,
      activity: Activity_FestivalThanksgivingShop,
    },
  },
  activityTabs: [
    festivalTab(Tab_Convert, (data) => new SubFestivalConvertUI(data)),
    wonderfulTab(Activity_WonderfulFestivalConvert, (data) => new SubFestivalConvertUI(data)),
    festivalTab(Tab_ThanksgivingShop, (data) => new SubThanksgivingShopUI(data)),
  ],
} satisfies Feature;
