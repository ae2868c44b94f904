/*
 * Registers the hub of the wonderful activities with the app: its panels, the handlers of server
 * pushes, the tabs, the town icon that opens it and the dot rules. A tab pairs an activity or a
 * festival tab with a factory that builds its page from the tab data. The draw pages are
 * registered by a feature of their own, which uses the same wonderfulTab.
 */
import type { Feature } from '../../app/Feature';
import { icon, range } from '../../hud/town/townIcons';
import * as dots from '../../dot/rules/wonderful';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Func_WonderfulActivity } from '../../ids/functions';
import type { LocalMsg_WONDERFUL_SwitchTab } from '../../ids/localMessages';
import { Panel_DailyRechargeSelectRewardUI, Panel_WonderfulActivityUI } from '../../ids/panels';
import type { ActivityTab } from '../base/activityTabs';
import { festivalTab, Tab_GrowUpGift, Tab_LimitTarget, Tab_XilianCarnival } from '../festival/festivalTabs';
import { WonderfulActivityUtil } from './WonderfulActivityUtil';
import { PowerOfFateMsgHdlr } from './goals/PowerOfFateMsgHdlr';
import { SubLimitTargetUI } from './goals/SubLimitTargetUI';
import { SubLoginRewardUI } from './goals/SubLoginRewardUI';
import { SubPowerOfFateUI } from './goals/SubPowerOfFateUI';
import { SubStrongestFaXiangUI } from './goals/SubStrongestFaXiangUI';
import { SubWonderfulContinueRechargeUI } from './goals/SubWonderfulContinueRechargeUI';
import { SubXilianCarnivalUI } from './goals/SubXilianCarnivalUI';
import { DailyRechargeSelectRewardUI } from './recharge/DailyRechargeSelectRewardUI';
import { SubAccumulateChargeUI } from './recharge/SubAccumulateChargeUI';
import { SubColorStoneUI } from './recharge/SubColorStoneUI';
import { SubDailyRechargeUI } from './recharge/SubDailyRechargeUI';
import { SubFestivalRebateUI } from './recharge/SubFestivalRebateUI';
import { SubWonderfulGrowUpGiftUI } from './recharge/SubWonderfulGrowUpGiftUI';
import { WonderfulActivityMsgHdlr } from './WonderfulActivityMsgHdlr';
import { WonderfulActivityUI } from './WonderfulActivityUI';
import { wonderfulTab } from './wonderfulTabs';

/**
 * Adds to the interface of another module, so that whoever sends or hears this message has its
 * payload checked. It works as an addition because this file has imports; in a plain script it
 * would declare a new module instead.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The tab that the open hub is to show. */
    [LocalMsg_WONDERFUL_SwitchTab]: { tabType: number };
  }
}

/**
 * One factory for two tabs. The page takes its activity from the data and falls back on the
 * wonderful one, so the festival tab has to get its own id there.
 */
const limitTarget: ActivityTab['page'] = (data) => new SubLimitTargetUI(data);
/**
 * Used for the wonderful and the festival tab below; an argument changed here changes both.
 */
const growUpGift: ActivityTab['page'] = (data) => new SubWonderfulGrowUpGiftUI(data);
const xilian: ActivityTab['page'] = (data) => new SubXilianCarnivalUI(data);

/**
 * The tab for daily recharge spreads what wonderfulTab returns and then sets acts, in that order,
 * so that its own list of two activities wins. The second of them is also named beside the range
 * of the town icon; keep the two places in step, or the tab and the icon that leads to it will
 * follow different activities.
 */
export const wonderful = {
  panels: { [Panel_WonderfulActivityUI]: WonderfulActivityUI, [Panel_DailyRechargeSelectRewardUI]: DailyRechargeSelectRewardUI },
  handlers: [PowerOfFateMsgHdlr, WonderfulActivityMsgHdlr],
  activityTabs: [
    wonderfulTab(Activity.Activity_WonderfulAccumulateCharge, (data) => new SubAccumulateChargeUI(data)),
    wonderfulTab(Activity.Activity_WonderfulFestivalRebate, (data) => new SubFestivalRebateUI(data)),
    wonderfulTab(Activity.Activity_WonderfulTotalRecharge, (data) => new SubColorStoneUI(data)),
    wonderfulTab(Activity.Activity_WonderfulGrowUpGift, growUpGift),
    {
      ...wonderfulTab(Activity.Activity_WonderfulDailyRechargeSelectReward, (data) => new SubDailyRechargeUI(data)),
      acts: [Activity.Activity_WonderfulDailyRechargeSelectReward, Activity.Activity_KaifuDailyRechargeSelectReward],
    },
    wonderfulTab(Activity.Activity_WonderfulLoginReward, (data) => new SubLoginRewardUI(data)),
    wonderfulTab(Activity.Activity_WonderfulLimitTarget, limitTarget),
    wonderfulTab(Activity.Activity_WonderfulContinueRecharge, (data) => new SubWonderfulContinueRechargeUI(data)),
    wonderfulTab(Activity.Activity_WonderfulPetSkillXilian, xilian),
    wonderfulTab(Activity.Activity_WonderfulPowerOfFate, (data) => new SubPowerOfFateUI(data)),
    wonderfulTab(Activity.Activity_WonderfulStrongestFaXiang, (data) => new SubStrongestFaXiangUI(data)),
    festivalTab(Tab_GrowUpGift, growUpGift),
    festivalTab(Tab_LimitTarget, limitTarget),
    festivalTab(Tab_XilianCarnival, xilian),
  ],
  townIcons: {
    hubs: [
      icon('wonderfulActivityGrp', [...range(4001, 4071), Activity.Activity_KaifuDailyRechargeSelectReward], Panel_WonderfulActivityUI, {
        place: 3,
        func: Func_WonderfulActivity,
        dot: [Badge.Wonderful, Badge.BreakGoldEgg],
        icon: '01jingcaihuodong',
        // The check says whether the hub is open, and hides asks the opposite, hence the negation.
        hides: () => !WonderfulActivityUtil.checkWonderfulActivityOpen(),
        // A constant: the icon stands for many activities, so it takes the end of none of them.
        end: () => 0,
      }),
    ],
  },
  dots,
} satisfies Feature;
