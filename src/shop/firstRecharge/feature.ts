/*
 * Registers the panels, the message handler, the dot rules and the town icon of the first recharge
 * with the app. The icon leads to the growth fund, and growthFundOver decides its `timeless`
 * option. That comparison is strict: with closing day 7 the sale is not over on day 7, but it is
 * on day 8. Having bought only one of the two offers does not end it.
 */
import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import type { Feature } from '../../app/Feature';
import { icon } from '../../hud/town/townIcons';
import * as dots from '../../dot/rules/firstRecharge';
import { Activity_KaifuGrowthFund } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Panel_FirstRchgGiftUI, Panel_FirstRecharge, Panel_FirstRechargeLoginGiftUI } from '../../ids/panels';
import { FirstRchgGiftUI } from './FirstRchgGiftUI';
import { FirstRechargeLoginGiftUI } from './FirstRechargeLoginGiftUI';
import { FirstRechargeMsgHdlr } from './FirstRechargeMsgHdlr';
import { FirstRechargeUI, Tab_GrowthFund } from './FirstRechargeUI';

/** The sale of the growth fund ends on its closing day, and for who has bought both it and the investment plan. */
const growthFundOver = (): boolean =>
  KaifuActivityMgr.ins().getOpenServerDays() > ActivityListCfg.ins().getActivityCloseDay(Activity_KaifuGrowthFund) ||
  (KaifuActivityMgr.ins().getIsInvested() && KaifuActivityMgr.ins().getIsInvestPlan());

/**
 * `satisfies` checks the object against Feature but keeps its precise type for those who import
 * it.
 */
export const firstRecharge = {
  panels: {
    [Panel_FirstRecharge]: FirstRechargeUI,
    [Panel_FirstRchgGiftUI]: FirstRchgGiftUI,
    [Panel_FirstRechargeLoginGiftUI]: FirstRechargeLoginGiftUI,
  },
  smallPanels: [Panel_FirstRchgGiftUI],
  handlers: [FirstRechargeMsgHdlr],
  townIcons: {
    recharges: [
      icon('growthFundGrp', Activity_KaifuGrowthFund, undefined, {
        // The panel has several tabs, so the target names the one to open.
        target: () => [Panel_FirstRecharge, { tabType: Tab_GrowthFund }],
        dot: Badge.GrowthFund,
        timeless: growthFundOver,
      }),
    ],
  },
  dots,
} satisfies Feature;
