/*
 * Registers the cards with the application: their two panels, the weekly discount shop, the badge
 * rules and what is told about the player's own cards. The managers are reached through functions,
 * so each is asked for when it is needed and not when this module loads.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/card';
import { Panel_MonthCardRenewUI, Panel_weiDuanWeekCardTipsUI } from '../../ids/panels';
import { Shop_WeeklyDiscount } from '../../ids/shops';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';
import { FuliWeeklyDiscountShopCfg } from './FuliWeeklyDiscountShopCfg';
import { FuliWeeklyDiscountShopMgr } from './FuliWeeklyDiscountShopMgr';
import { FuliWeekCardMgr } from './FuliWeekCardMgr';
import { MonthCardRenewUI } from './MonthCardRenewUI';
import { weiDuanWeekCardTipsUI } from './weiDuanWeekCardTipsUI';

export const card = {
  panels: { [Panel_MonthCardRenewUI]: MonthCardRenewUI, [Panel_weiDuanWeekCardTipsUI]: weiDuanWeekCardTipsUI },
  shops: { [Shop_WeeklyDiscount]: { cfg: () => FuliWeeklyDiscountShopCfg.ins(), mgr: () => FuliWeeklyDiscountShopMgr.ins() } },
  // A held card is told as 1, any other as 0.
  selfInfo: () => ({ weekcard: Number(FuliWeekCardMgr.ins().hasWeekCard()), monthcard: Number(FuliMoonCardMgr.ins().hasMoonCard()) }),
  dots,
} satisfies Feature;
