import type { Feature } from '../../app/Feature';
import { Panel_HefuActivityUI } from '../../ids/panels';
import { HefuActivityMsgHdlr } from './HefuActivityMsgHdlr';
import { HefuActivityUI } from './HefuActivityUI';
import { hefuTab, Tab_HefuArenaRank } from './hefuTabs';
import { SubHefuArenaRankUI } from './SubHefuArenaRankUI';

export const hefu = {
  panels: { [Panel_HefuActivityUI]: HefuActivityUI },
  handlers: [HefuActivityMsgHdlr],
  activityTabs: [hefuTab(Tab_HefuArenaRank, (data) => new SubHefuArenaRankUI(data))],
} satisfies Feature;
