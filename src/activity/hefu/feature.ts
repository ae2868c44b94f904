/*
 * Registers the hub for merged servers: its panels, badge rules, message handler, icon in town,
 * and the tabs for rankings and recharge. The draw pages join the same hub from the feature in the
 * `draw` folder, which builds its tabs with the same `hefuTab`.
 */
import type { Feature } from '../../app/Feature';
import { hubIcon } from '../../hud/town/townIcons';
import * as dots from '../../dot/rules/hefu';
import { Badge } from '../../ids/badges';
import { Func_HefuActivity } from '../../ids/functions';
import { Panel_ActivityRankUI, Panel_HefuActivityRankTipUI, Panel_HefuActivityUI } from '../../ids/panels';
import { SubFestivalRechargeUI } from '../festival/recharge/SubFestivalRechargeUI';
import { ActivityRankUI } from './ActivityRankUI';
import { HefuActivityMsgHdlr } from './HefuActivityMsgHdlr';
import { HefuActivityRankTipUI } from './HefuActivityRankTipUI';
import { HefuActivityUI } from './HefuActivityUI';
import * as Tab from './hefuTabs';
import { SubHefuConsumeRankUI, SubHefuLianyaoRankUI, SubHefuRechargeRankUI, SubHefuScoreRankUI } from './rankPages';
import { SubHefuArenaRankUI } from './SubHefuArenaRankUI';

/**
 * Pages are built inside functions, so registering a tab creates no page. Each one hands the tab's
 * data on to its page. Four of the rank tabs are copied from what `hefuTab` returns to add
 * `tellAgain`; the arena rank and the total recharge go without it. The recharge page is the
 * festival's own class, so a change there shows up here too.
 */
export const hefu = {
  panels: {
    [Panel_HefuActivityUI]: HefuActivityUI,
    [Panel_HefuActivityRankTipUI]: HefuActivityRankTipUI,
    [Panel_ActivityRankUI]: ActivityRankUI,
  },
  dots,
  handlers: [HefuActivityMsgHdlr],
  townIcons: {
    hubs: [
      hubIcon('hefuActivityGrp', 7001, 7026, Panel_HefuActivityUI, { place: 5, func: Func_HefuActivity, dot: Badge.Hefu, icon: '01hefuhuodong' }),
    ],
  },
  activityTabs: [
    Tab.hefuTab(Tab.Tab_HefuArenaRank, (data) => new SubHefuArenaRankUI(data)),
    Tab.hefuTab(Tab.Tab_HefuTotalRecharge, (data) => new SubFestivalRechargeUI(data)),
    { ...Tab.hefuTab(Tab.Tab_HefuRechargeRank, (data) => new SubHefuRechargeRankUI(data)), tellAgain: true },
    { ...Tab.hefuTab(Tab.Tab_HefuConsumeRank, (data) => new SubHefuConsumeRankUI(data)), tellAgain: true },
    { ...Tab.hefuTab(Tab.Tab_HefuScoreRank, (data) => new SubHefuScoreRankUI(data)), tellAgain: true },
    { ...Tab.hefuTab(Tab.Tab_HefuLianyaoRank, (data) => new SubHefuLianyaoRankUI(data)), tellAgain: true },
  ],
} satisfies Feature;
