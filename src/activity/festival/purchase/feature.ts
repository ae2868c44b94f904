/*
 * Registers the lucky purchase with the client: its history and log panels, its message handler
 * and its tabs. One page factory serves both the festival hub and the wonderful activities.
 */
import type { Feature } from '../../../app/Feature';
import { Activity_WonderfulLuckyPurchase } from '../../../ids/activities';
import { Panel_LuckyPurchaseHistoryUI, Panel_LuckyPurchaseLogUI } from '../../../ids/panels';
import type { ActivityTab } from '../../base/activityTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { festivalTab, Tab_LuckyPurchase } from '../festivalTabs';
import { LuckyPurchaseHistoryUI } from './LuckyPurchaseHistoryUI';
import { LuckyPurchaseLogUI } from './LuckyPurchaseLogUI';
import { LuckyPurchaseMsgHdlr } from './LuckyPurchaseMsgHdlr';
import { SubLuckyPurchaseUI } from './SubLuckyPurchaseUI';

/**
 * Builds a new page on each call, so the two tabs share no page object, only the managers behind
 * it.
 */
const page: ActivityTab['page'] = (data) => new SubLuckyPurchaseUI(data);

/**
 * The satisfies check tests the shape against Feature yet keeps the exact type of the literal.
 */
export const festivalPurchase = {
  panels: { [Panel_LuckyPurchaseHistoryUI]: LuckyPurchaseHistoryUI, [Panel_LuckyPurchaseLogUI]: LuckyPurchaseLogUI },
  handlers: [LuckyPurchaseMsgHdlr],
  activityTabs: [festivalTab(Tab_LuckyPurchase, page), wonderfulTab(Activity_WonderfulLuckyPurchase, page)],
} satisfies Feature;
