/*
 * Gathers what the shops of this folder add to the client: a panel, a shop with its table and
 * manager, two activity tabs and a town icon with its badge.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { Activity_KaifuMinggeDiscountShop } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_MinggeDiscountShopUI } from '../../../ids/panels';
import { Shop_KaifuDiscount } from '../../../ids/shops';
import { kaifuTab, Tab_DiscountShop, Tab_UpDiscount } from '../kaifuTabs';
import { DiscountShopCfg } from './DiscountShopCfg';
import { DiscountShopMgr } from './DiscountShopMgr';
import { MinggeDiscountShopUI } from './MinggeDiscountShopUI';
import { SubDiscountShopUI } from './SubDiscountShopUI';
import { SubUpDiscountUI } from './SubUpDiscountUI';

/**
 * The ins functions are handed over uncalled, and the tab pages are built per call from their
 * data. With satisfies the object is checked against Feature but keeps its own narrower type.
 */
export const kaifuShop = {
  panels: { [Panel_MinggeDiscountShopUI]: MinggeDiscountShopUI },
  shops: { [Shop_KaifuDiscount]: { cfg: DiscountShopCfg.ins, mgr: DiscountShopMgr.ins } },
  activityTabs: [kaifuTab(Tab_DiscountShop, (data) => new SubDiscountShopUI(data)), kaifuTab(Tab_UpDiscount, (data) => new SubUpDiscountUI(data))],
  townIcons: {
    shops: [icon('minggeShopGrp', Activity_KaifuMinggeDiscountShop, Panel_MinggeDiscountShopUI, { dot: Badge.KaifuMinggeDiscountShopVisit })],
  },
} satisfies Feature;
