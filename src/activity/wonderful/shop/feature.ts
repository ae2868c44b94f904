/*
 * Registers two shops and a tab for each. The entries hold the `ins` functions themselves, not
 * their results, so loading this module creates no table or manager. The cruise shop goes by the
 * id Shop_Thanksgiving and is drawn by SubThanksgivingShopUI, so changes to that page show here
 * too.
 */
import type { Feature } from '../../../app/Feature';
import { Activity_WonderfulCruiseShop, Activity_WonderfulMysteryShop } from '../../../ids/activities';
import { Shop_Thanksgiving, Shop_WonderfulMystery } from '../../../ids/shops';
import { SubThanksgivingShopUI } from '../../festival/shop/SubThanksgivingShopUI';
import { wonderfulTab } from '../wonderfulTabs';
import { CruiseShopCfg } from './CruiseShopCfg';
import { CruiseShopMgr } from './CruiseShopMgr';
import { MysteryShopCfg } from './MysteryShopCfg';
import { MysteryShopMgr } from './MysteryShopMgr';
import { SubMysteryShopUI } from './SubMysteryShopUI';

export const wonderfulShop = {
  shops: {
    [Shop_WonderfulMystery]: { cfg: MysteryShopCfg.ins, mgr: MysteryShopMgr.ins, activity: Activity_WonderfulMysteryShop },
    [Shop_Thanksgiving]: { cfg: CruiseShopCfg.ins, mgr: CruiseShopMgr.ins, activity: Activity_WonderfulCruiseShop },
  },
  activityTabs: [
    wonderfulTab(Activity_WonderfulMysteryShop, (data) => new SubMysteryShopUI(data)),
    wonderfulTab(Activity_WonderfulCruiseShop, (data) => new SubThanksgivingShopUI(data)),
  ],
} satisfies Feature;
