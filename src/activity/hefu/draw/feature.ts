/*
 * Registers the draw activities of merged servers with the app: their panels, a cell, a message
 * handler, badge rules and tabs. Two of the pages also appear in other hubs, and the tab's data
 * tells the page which activity it stands for.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/hefuDraw';
import * as Activity from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import type { ActivityTab } from '../../base/activityTabs';
import { festivalTab, Tab_HefuLianyao as Tab_FestivalLianyao } from '../../festival/festivalTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { hefuTab, Tab_HefuConsumeTreasure, Tab_HefuLianyao, Tab_HefuTreasure } from '../hefuTabs';
import { HefuConsumeTreasureMsgHdlr } from './HefuConsumeTreasureMsgHdlr';
import { HefuLianyaoFinalRewardUI } from './HefuLianyaoFinalRewardUI';
import { HefuLianyaoKuafuUI } from './HefuLianyaoKuafuUI';
import { HefuLianyaoMyRewardUI } from './HefuLianyaoMyRewardUI';
import { LianyaoGoalCell } from './LianyaoGoalCell';
import { SubHefuConsumeTreasureUI } from './SubHefuConsumeTreasureUI';
import { SubHefuLianyaoUI } from './SubHefuLianyaoUI';
import { SubHefuTreasureUI } from './SubHefuTreasureUI';

/**
 * One factory serves the tabs of several hubs. The data has to be passed on, since the page takes
 * its activity id, and with it thresholds and texts, from there.
 */
const consume: ActivityTab['page'] = (data) => new SubHefuConsumeTreasureUI(data);
const lianyao: ActivityTab['page'] = (data) => new SubHefuLianyaoUI(data);

/**
 * `satisfies` checks the shape but keeps the exact type of the keys. Two tab modules export a
 * constant of the same name for the refining pot, hence the alias for the festival's one. The
 * plain wheel ignores the tab's data, because its constructor fixes the activity.
 */
export const hefuDraw = {
  panels: {
    [Panel.Panel_HefuLianyaoKuafuUI]: HefuLianyaoKuafuUI,
    [Panel.Panel_HefuLianyaoMyRewardUI]: HefuLianyaoMyRewardUI,
    [Panel.Panel_HefuLianyaoFinalRewardUI]: HefuLianyaoFinalRewardUI,
  },
  cells: { LianyaoGoalCell },
  handlers: [HefuConsumeTreasureMsgHdlr],
  activityTabs: [
    hefuTab(Tab_HefuTreasure, () => new SubHefuTreasureUI()),
    hefuTab(Tab_HefuConsumeTreasure, consume),
    hefuTab(Tab_HefuLianyao, lianyao),
    wonderfulTab(Activity.Activity_WonderfulHefuConsumeTreasure, consume),
    wonderfulTab(Activity.Activity_WonderfulHefuLianyao, lianyao),
    festivalTab(Tab_FestivalLianyao, lianyao),
  ],
  dots,
} satisfies Feature;
