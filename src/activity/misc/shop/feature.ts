/*
 * Registers the flash sale and the points ranking with the app: their panels, the push handler,
 * the points shop, the tabs and the town icon. The two ranking pages are described once and then
 * entered under two hubs.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { Activity_BgConsumeRank, Activity_KaifuConsumeRank } from '../../../ids/activities';
import { Panel_ConsumeRankUI, Panel_KaifuActivityUI, Panel_SeckillBuyUI } from '../../../ids/panels';
import { Shop_Haoli } from '../../../ids/shops';
import type { ActivityTab } from '../../base/activityTabs';
import { ConsumeRankShopCfg } from './ConsumeRankShopCfg';
import { ConsumeRankUI, Tab_ConsumeScore, Tab_ConsumeShop } from './ConsumeRankUI';
import { SeckillBuyMsgHdlr } from './SeckillBuyMsgHdlr';
import { SeckillBuyUI } from './SeckillBuyUI';
import { SubConsumeRankScoreUI } from './SubConsumeRankScoreUI';
import { SubConsumeRankShopUI } from './SubConsumeRankShopUI';

/**
 * The hub and the activities are left out here because they differ by place. Each page is a
 * factory, so nothing is built until a tab calls it.
 */
const pages: readonly Pick<ActivityTab, 'tab' | 'page'>[] = [
  { tab: Tab_ConsumeScore, page: (data) => new SubConsumeRankScoreUI(data) },
  { tab: Tab_ConsumeShop, page: (data) => new SubConsumeRankShopUI(data) },
];

/**
 * The two pages become four tabs, one per page and hub. `satisfies` checks the object against
 * Feature but keeps its exact type.
 */
export const miscShop = {
  panels: { [Panel_ConsumeRankUI]: ConsumeRankUI, [Panel_SeckillBuyUI]: SeckillBuyUI },
  handlers: [SeckillBuyMsgHdlr],
  shops: { [Shop_Haoli]: { cfg: ConsumeRankShopCfg.ins } },
  activityTabs: pages.flatMap((page) => [
    { ...page, hub: Panel_ConsumeRankUI, acts: [Activity_BgConsumeRank, Activity_KaifuConsumeRank] },
    { ...page, hub: Panel_KaifuActivityUI, acts: [] }, // known there by their numbers
  ]),
  townIcons: {
    ranks: [icon('consumeRankGrp', [Activity_KaifuConsumeRank, Activity_BgConsumeRank], Panel_ConsumeRankUI)],
  },
} satisfies Feature;
