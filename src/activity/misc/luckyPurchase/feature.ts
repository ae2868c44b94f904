/*
 * Gathers what the lucky purchase adds to the app: panels, message handler, town icon, dots and
 * tabs. The three tabs are built from purchaseFamily, and each gets a factory, so a page is
 * created only when its factory is called.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/luckyPurchase';
import { Activity_KaifuLuckyPurchaseNew } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_LuckyPurchaseNewLogUI, Panel_LuckyPurchaseNewUI } from '../../../ids/panels';
import { familyTab } from '../../kaifu/rank/RankFamily';
import { LuckyPurchaseNewLogUI } from './LuckyPurchaseNewLogUI';
import { LuckyPurchaseNewMsgHdlr } from './LuckyPurchaseNewMsgHdlr';
import { LuckyPurchaseNewUI } from './LuckyPurchaseNewUI';
import { purchaseFamily } from './purchaseFamily';
import { SubLPNBuyRewardUI, SubLPNRechargeRewardUI } from './purchaseRewards';
import { SubLuckyPurchaseNewUI } from './SubLuckyPurchaseNewUI';

/** Asks for a first look at the rewards for recharging. */
const VISIT_RECHARGE = 1409;
/**
 * Taken by position, so the order must match actIds. If two entries changed places there, the tabs
 * would get each other's pages without a type error at this line.
 */
const [purchase, recharge, buys] = purchaseFamily.actIds;

/**
 * Written with satisfies, which checks the object against Feature but keeps its exact type. Only
 * the recharge tab has a visitDot.
 */
export const luckyPurchase = {
  panels: { [Panel_LuckyPurchaseNewUI]: LuckyPurchaseNewUI, [Panel_LuckyPurchaseNewLogUI]: LuckyPurchaseNewLogUI },
  smallPanels: [Panel_LuckyPurchaseNewLogUI],
  handlers: [LuckyPurchaseNewMsgHdlr],
  townIcons: {
    draws: [icon('luckyPurchaseGrp', Activity_KaifuLuckyPurchaseNew, Panel_LuckyPurchaseNewUI, { dot: Badge.LuckyPurchase })],
  },
  dots,
  activityTabs: [
    familyTab(purchaseFamily, purchase, () => new SubLuckyPurchaseNewUI()),
    familyTab(purchaseFamily, recharge, (data) => new SubLPNRechargeRewardUI(data), { visitDot: VISIT_RECHARGE }),
    familyTab(purchaseFamily, buys, (data) => new SubLPNBuyRewardUI(data)),
  ],
} satisfies Feature;
