/*
 * Gathers the panels, message handler, activity tabs, fight type and dot rules of the merged
 * server's bosses into one object for the app to register.
 */
import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/hefuBoss';
import { FightType_HefuBoss } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { hefuTab, Tab_HefuBoss, Tab_HefuChallengeBoss } from '../hefuTabs';
import { HefuBossMsgHdlr } from './HefuBossMsgHdlr';
import { HefuBossRankRewardUI } from './HefuBossRankRewardUI';
import { HefuBossRankUI } from './HefuBossRankUI';
import { SubHefuBossUI } from './SubHefuBossUI';
import { SubHefuChallengeBossUI } from './SubHefuChallengeBossUI';

/**
 * The boss tab's screen is built with the data it is given, the challenge tab's without any.
 * followUp opens the activity panel at the boss tab and hands param1 on. With satisfies the object
 * is checked against Feature but keeps its own narrower type.
 */
export const hefuBoss = {
  panels: { [Panel.Panel_HefuBossRankRewardUI]: HefuBossRankRewardUI, [Panel.Panel_HefuBossRankUI]: HefuBossRankUI },
  handlers: [HefuBossMsgHdlr],
  activityTabs: [
    { ...hefuTab(Tab_HefuBoss, (data) => new SubHefuBossUI(data)), tellAgain: true },
    hefuTab(Tab_HefuChallengeBoss, () => new SubHefuChallengeBossUI()),
  ],
  fights: {
    [FightType_HefuBoss]: { followUp: (param1) => openPanel(Panel.Panel_HefuActivityUI, { tabType: Tab_HefuBoss, param1 }) },
  },
  dots,
} satisfies Feature;
