import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalDraw';
import * as Activity from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import { act } from '../../base/act';
import type { ActivityTab } from '../../base/activityTabs';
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

type Page = ActivityTab['page'];
const optional: Page = (data) => new SubFestivalOptionalTreasureUI(data);
const recharge: Page = (data) => new SubTotalRechargeTreasureUI(data);
const fireworks: Page = (data) => new SubFireworksCelebrationUI(data);
const boxes: Page = (data) => new SubBoxGreatGiftUI(data);
const wishTree: Page = (data) => new SubWishTreeUI(data);
const active: Page = (data) => new SubFestivalActiveTreasureUI(data);
/** Of the festivals' activity: in other plans than these each prize comes once. */
const PLANS_ACTIVE = [7, 9];
const activeOrNational: Page = (data) => (PLANS_ACTIVE.includes(act(data.activityId).plan()) ? active(data) : new SubNationalActiveTreasureUI(data));

const Tab_WonderfulTotalRecharge = 265;
/** Most are numbered like their activities. */
const wonderful = (activityId: number, page: Page, more: Partial<ActivityTab> = {}): ActivityTab => ({
  hub: Panel.Panel_WonderfulActivityUI,
  tab: activityId,
  acts: [activityId],
  page,
  ...more,
});

export const festivalDraw = {
  panels: {
    [Panel.Panel_BoxGreatGiftRewardShowUI]: BoxGreatGiftRewardShowUI,
    [Panel.Panel_FireworksGiftPreViewUI]: FireworksGiftPreViewUI,
    [Panel.Panel_FireworksGiftUI]: FireworksGiftUI,
    [Panel.Panel_OptionalTreasureChooseUI]: OptionalTreasureChooseUI,
  },
  handlers: [FestivalBoxGreatGiftHdlr, FireworksCelebrationMsgHdlr, FireworksGiftMsgHdlr, WishTreeMsgHdlr],
  activityTabs: [
    Festival.festivalTab(Festival.Tab_ActiveTreasure, activeOrNational),
    Festival.festivalTab(Festival.Tab_OptionalTreasure, optional),
    Festival.festivalTab(Festival.Tab_OptionalTreasure2, optional),
    Festival.festivalTab(Festival.Tab_TotalRechargeTreasure, recharge),
    Festival.festivalTab(Festival.Tab_FireworksCelebration, fireworks),
    Festival.festivalTab(Festival.Tab_BoxGreatGift, boxes),
    Festival.festivalTab(Festival.Tab_WishTree, wishTree),
    wonderful(Activity.Activity_WonderfulActiveTreasure, active, { dot: 552, visitDot: 571 }),
    wonderful(Activity.Activity_WonderfulOptionalTreasure, optional, { dot: 551 }),
    wonderful(Activity.Activity_WonderfulTotalRechargeTreasure, recharge, { tab: Tab_WonderfulTotalRecharge, dot: 953 }),
    wonderful(Activity.Activity_WonderfulFireworksCelebration, fireworks),
    wonderful(Activity.Activity_WonderfulBoxGreatGift, boxes, { dot: 862, visitDot: 918 }),
    wonderful(Activity.Activity_WonderfulWishTree, wishTree),
  ],
  dots,
} satisfies Feature;
