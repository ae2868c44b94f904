/*
 * Registers the festival draws with the app: panels, message handlers, tabs, a town icon and dots.
 * Each tab is paired with a small function that builds its page from the tab's data, so no page is
 * built at load. One function can serve a festival tab and its twin among the wonderful
 * activities, and the activity id in the data tells the page which of them it stands for.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/festivalDraw';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_FireworksGift } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { act } from '../../base/act';
import type { ActivityTab } from '../../base/activityTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import * as Festival from '../festivalTabs';
import { BoxGreatGiftRewardShowUI } from './BoxGreatGiftRewardShowUI';
import { FestivalBoxGreatGiftHdlr } from './FestivalBoxGreatGiftHdlr';
import { FireworksCelebrationMsgHdlr } from './FireworksCelebrationMsgHdlr';
import { FireworksGiftMsgHdlr } from './FireworksGiftMsgHdlr';
import { FireworksGiftPreViewUI } from './FireworksGiftPreViewUI';
import { FireworksGiftUI } from './FireworksGiftUI';
import { OptionalTreasureChooseUI } from './OptionalTreasureChooseUI';
import { SubBoxGreatGiftUI } from './SubBoxGreatGiftUI';
import { SubFestivalActiveTreasureUI } from './SubFestivalActiveTreasureUI';
import { SubFestivalOptionalTreasureUI } from './SubFestivalOptionalTreasureUI';
import { SubFireworksCelebrationUI } from './SubFireworksCelebrationUI';
import { SubNationalActiveTreasureUI } from './SubNationalActiveTreasureUI';
import { SubTotalRechargeTreasureUI } from './SubTotalRechargeTreasureUI';
import { SubWishTreeUI } from './SubWishTreeUI';
import { WishTreeMsgHdlr } from './WishTreeMsgHdlr';

/**
 * Taken from `ActivityTab`, so the page makers below are checked against its signature if that
 * changes.
 */
type Page = ActivityTab['page'];
/**
 * Serves three tabs, two of the festival and one of the wonderful activities, so a change to the
 * page shows in each.
 */
const optional: Page = (data) => new SubFestivalOptionalTreasureUI(data);
const recharge: Page = (data) => new SubTotalRechargeTreasureUI(data);
const fireworks: Page = (data) => new SubFireworksCelebrationUI(data);
const boxes: Page = (data) => new SubBoxGreatGiftUI(data);
const wishTree: Page = (data) => new SubWishTreeUI(data);
/**
 * The wonderful tab uses this directly, whatever its plan; the festival tab goes through
 * `activeOrNational`.
 */
const active: Page = (data) => new SubFestivalActiveTreasureUI(data);
/** Plans of the festivals' activity in which prizes can come again; in all others each comes once. */
const PLANS_ACTIVE = [7, 9];
/**
 * The plan is read when the page is built, not at load, so it is the plan that runs at that
 * moment. Plans 7 and 9 give the plain wheel; plan 8, for example, gives the page that marks
 * prizes already won.
 */
const activeOrNational: Page = (data) => (PLANS_ACTIVE.includes(act(data.activityId).plan()) ? active(data) : new SubNationalActiveTreasureUI(data));

/**
 * `satisfies` checks the shape but keeps the exact type of the object. The town icon names
 * `Panel_FireworksGiftUI` by its id, so that panel needs its entry in `panels`.
 */
export const festivalDraw = {
  panels: {
    [Panel.Panel_BoxGreatGiftRewardShowUI]: BoxGreatGiftRewardShowUI,
    [Panel.Panel_FireworksGiftPreViewUI]: FireworksGiftPreViewUI,
    [Panel.Panel_FireworksGiftUI]: FireworksGiftUI,
    [Panel.Panel_OptionalTreasureChooseUI]: OptionalTreasureChooseUI,
  },
  smallPanels: [Panel.Panel_FireworksGiftUI],
  handlers: [FestivalBoxGreatGiftHdlr, FireworksCelebrationMsgHdlr, FireworksGiftMsgHdlr, WishTreeMsgHdlr],
  activityTabs: [
    Festival.festivalTab(Festival.Tab_ActiveTreasure, activeOrNational),
    Festival.festivalTab(Festival.Tab_OptionalTreasure, optional),
    Festival.festivalTab(Festival.Tab_OptionalTreasure2, optional),
    Festival.festivalTab(Festival.Tab_TotalRechargeTreasure, recharge),
    Festival.festivalTab(Festival.Tab_FireworksCelebration, fireworks),
    Festival.festivalTab(Festival.Tab_BoxGreatGift, boxes),
    Festival.festivalTab(Festival.Tab_WishTree, wishTree),
    wonderfulTab(Activity.Activity_WonderfulActiveTreasure, active),
    wonderfulTab(Activity.Activity_WonderfulOptionalTreasure, optional),
    wonderfulTab(Activity.Activity_WonderfulTotalRechargeTreasure, recharge),
    wonderfulTab(Activity.Activity_WonderfulFireworksCelebration, fireworks),
    wonderfulTab(Activity.Activity_WonderfulBoxGreatGift, boxes),
    wonderfulTab(Activity.Activity_WonderfulWishTree, wishTree),
  ],
  townIcons: {
    gifts: [
      icon('fireworksGiftGrp', [Activity.Activity_KaifuFireworksGift, Activity.Activity_BgFireworksGift], Panel.Panel_FireworksGiftUI, {
        func: Func_FireworksGift,
        dot: Badge.FireworksGiftDraw,
      }),
    ],
  },
  dots,
} satisfies Feature;
