import type { Feature } from '../../../app/Feature';
import { Activity_WonderfulLuckyPurchase } from '../../../ids/activities';
import { Panel_LuckyPurchaseHistoryUI, Panel_LuckyPurchaseLogUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import type { ActivityTab } from '../../base/activityTabs';
import { festivalTab, Tab_LuckyPurchase } from '../festivalTabs';
import { LuckyPurchaseHistoryUI } from './LuckyPurchaseHistoryUI';
import { LuckyPurchaseLogUI } from './LuckyPurchaseLogUI';
import { Tab_WonderfulLuckyPurchase } from './LuckyPurchaseMgr';
import { LuckyPurchaseMsgHdlr } from './LuckyPurchaseMsgHdlr';
import { SubLuckyPurchaseUI } from './SubLuckyPurchaseUI';

const page: ActivityTab['page'] = (data) => new SubLuckyPurchaseUI(data);

export const festivalPurchase = {
  panels: { [Panel_LuckyPurchaseHistoryUI]: LuckyPurchaseHistoryUI, [Panel_LuckyPurchaseLogUI]: LuckyPurchaseLogUI },
  handlers: [LuckyPurchaseMsgHdlr],
  activityTabs: [
    festivalTab(Tab_LuckyPurchase, page),
    { hub: Panel_WonderfulActivityUI, tab: Tab_WonderfulLuckyPurchase, acts: [Activity_WonderfulLuckyPurchase], page, visitDot: 949 },
  ],
} satisfies Feature;
