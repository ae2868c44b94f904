/*
 * Gathers what this folder adds to the app into one record: the growth fund panel with its town
 * icon, the dot rules and nine tabs of the merge page. The tabs hold factories, so a page is built
 * only when its factory is called with the tab's data. Both log-in tabs build the same class and
 * are told apart by that data alone.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/hefuLists';
import { Activity_HefuGrowthFund } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_HefuGrowthFundUI } from '../../../ids/panels';
import { stillPays } from '../../../shop/firstRecharge/growthFund';
import { HefuActivityMgr } from '../HefuActivityMgr';
import * as Tab from '../hefuTabs';
import { HefuGrowthFundUI } from './HefuGrowthFundUI';
import { SubHefuActiveTaskUI } from './SubHefuActiveTaskUI';
import { SubHefuContinuousRechargeUI } from './SubHefuContinuousRechargeUI';
import { SubHefuFightSprintUI } from './SubHefuFightSprintUI';
import { SubHefuGulidFightUI } from './SubHefuGulidFightUI';
import { SubHefuRechargeHaoliUI } from './SubHefuRechargeHaoliUI';
import { SubHefuSingleRechargeUI } from './SubHefuSingleRechargeUI';
import { SubHefuTotalLoginUI } from './SubHefuTotalLoginUI';
import { SubRewardCarnivalUI } from './SubRewardCarnivalUI';
import { hefuGrowthFund } from './hefuLines';

/**
 * The satisfies check tests the shape against Feature but keeps the narrower type of the literal,
 * so importers still see the exact keys.
 */
export const hefuLists = {
  panels: { [Panel_HefuGrowthFundUI]: HefuGrowthFundUI },
  smallPanels: [Panel_HefuGrowthFundUI],
  townIcons: {
    recharges: [
      icon('hefuGrowthFundGrp', Activity_HefuGrowthFund, Panel_HefuGrowthFundUI, {
        dot: Badge.HefuGrowthFundDraw,
        // A function and not a value, since the player's investment is not settled when this
        // module loads and changes with the purchase.
        timeless: () => HefuActivityMgr.ins().getIsInvested(),
        // Uses the same fund record as hefuLines exports, so the icon judges bought and taken
        // levels by the same functions.
        stays: () => stillPays(hefuGrowthFund),
      }),
    ],
  },
  dots,
  activityTabs: [
    Tab.hefuTab(Tab.Tab_HefuTotalLogin, (data) => new SubHefuTotalLoginUI(data)),
    Tab.hefuTab(Tab.Tab_HefuDailyLogin, (data) => new SubHefuTotalLoginUI(data)),
    Tab.hefuTab(Tab.Tab_HefuContinuousRecharge, (data) => new SubHefuContinuousRechargeUI(data)),
    Tab.hefuTab(Tab.Tab_HefuRechargeHaoli, (data) => new SubHefuRechargeHaoliUI(data)),
    Tab.hefuTab(Tab.Tab_HefuFightSprint, (data) => new SubHefuFightSprintUI(data)),
    Tab.hefuTab(Tab.Tab_HefuSingleRecharge, (data) => new SubHefuSingleRechargeUI(data)),
    Tab.hefuTab(Tab.Tab_HefuActiveTask, (data) => new SubHefuActiveTaskUI(data)),
    Tab.hefuTab(Tab.Tab_HefuRewardCarnival, (data) => new SubRewardCarnivalUI(data)),
    Tab.hefuTab(Tab.Tab_HefuGuildFight, (data) => new SubHefuGulidFightUI(data)),
  ],
} satisfies Feature;
