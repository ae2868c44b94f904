import type { Feature } from '../../app/Feature';
import { Panel_MonthCardRenewUI } from '../../ids/panels';
import { Shop_WeeklyDiscount } from '../../ids/shops';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';
import { FuliWeeklyDiscountShopCfg } from './FuliWeeklyDiscountShopCfg';
import { FuliWeeklyDiscountShopMgr } from './FuliWeeklyDiscountShopMgr';
import { FuliWeekCardMgr } from './FuliWeekCardMgr';
import { MonthCardRenewUI } from './MonthCardRenewUI';

export const card = {
  panels: { [Panel_MonthCardRenewUI]: MonthCardRenewUI },
  shops: { [Shop_WeeklyDiscount]: { cfg: () => FuliWeeklyDiscountShopCfg.ins(), mgr: () => FuliWeeklyDiscountShopMgr.ins() } },
  selfInfo: () => ({ weekcard: Number(FuliWeekCardMgr.ins().hasWeekCard()), monthcard: Number(FuliMoonCardMgr.ins().hasMoonCard()) }),
} satisfies Feature;
