/*
 * Registers the festival's four rankings: recharge, fireworks, wishes and treasure. The last three
 * have a detail panel each. The treasure page is offered twice, at the festival and among the
 * wonderful activities.
 */
import type { Feature } from '../../../app/Feature';
import { Activity_WonderfulTreasureRank } from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { festivalTab, Tab_CelebrationRank, Tab_RechargeRank, Tab_TreasureRank, Tab_WishRank } from '../festivalTabs';
import { FestivalRankMsgHdlr } from './FestivalRankMsgHdlr';
import { CelebrateRankDetailUI, TreasureRankDetailUI, WishRankDetailUI } from './raceDetails';
import { SubCelebrationRankUI, SubTreasureRankUI, SubWishRankUI } from './racePages';
import { SubFestivalRechargeRankUI } from './SubFestivalRechargeRankUI';

/**
 * The three detail panels are named both under panels and under smallPanels, so a new one of this
 * kind has to go into both. The handler listed here covers the fireworks and wish requests alone,
 * as the treasure ranking uses a request of the wonderful activities.
 */
export const festivalRank = {
  panels: {
    [Panel.Panel_CelebrateRankDetailUI]: CelebrateRankDetailUI,
    [Panel.Panel_TreasureRankDetailUI]: TreasureRankDetailUI,
    [Panel.Panel_WishRankDetailUI]: WishRankDetailUI,
  },
  smallPanels: [Panel.Panel_CelebrateRankDetailUI, Panel.Panel_TreasureRankDetailUI, Panel.Panel_WishRankDetailUI],
  handlers: [FestivalRankMsgHdlr],
  activityTabs: [
    { ...festivalTab(Tab_RechargeRank, (data) => new SubFestivalRechargeRankUI(data)), tellAgain: true },
    festivalTab(Tab_CelebrationRank, (data) => new SubCelebrationRankUI(data)),
    festivalTab(Tab_WishRank, (data) => new SubWishRankUI(data)),
    festivalTab(Tab_TreasureRank, (data) => new SubTreasureRankUI(data)),
    wonderfulTab(Activity_WonderfulTreasureRank, (data) => new SubTreasureRankUI(data)),
  ],
} satisfies Feature;
