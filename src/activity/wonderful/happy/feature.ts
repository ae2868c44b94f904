import type { Feature } from '../../../app/Feature';
import { Activity_HappyBargainShop, Activity_HappyDiscountShop } from '../../../ids/activities';
import { Panel_HappyActivityUI, Panel_IntegralHappyUI } from '../../../ids/panels';
import { Shop_HappyBargain, Shop_HappyConsume, Shop_HappyDiscount } from '../../../ids/shops';
import { HappyActivityUI } from './HappyActivityUI';
import { HappyBargainShopCfg, HappyDiscountShopCfg } from './HappyShopCfg';
import { HappyBargainShopMgr, HappyDiscountShopMgr } from './HappyShopMgr';
import { SubHappyBargainShopUI, SubHappyDiscountShopUI } from './happyShops';
import { happyTab } from './happyTabs';
import { IntegralHappyCfg } from './IntegralHappyCfg';
import { IntegralHappyMgr } from './IntegralHappyMgr';
import { IntegralHappyMsgHdlr } from './IntegralHappyMsgHdlr';
import { IntegralHappyUI } from './IntegralHappyUI';

export const happy = {
  panels: { [Panel_HappyActivityUI]: HappyActivityUI, [Panel_IntegralHappyUI]: IntegralHappyUI },
  // pending: `followUp` of `FightType_ChallengeActivity16`; its ladder is a `LadderTab`
  handlers: [IntegralHappyMsgHdlr],
  shops: {
    [Shop_HappyDiscount]: { cfg: HappyDiscountShopCfg.ins, mgr: HappyDiscountShopMgr.ins },
    [Shop_HappyBargain]: { cfg: HappyBargainShopCfg.ins, mgr: HappyBargainShopMgr.ins },
    [Shop_HappyConsume]: { cfg: IntegralHappyCfg.ins, mgr: IntegralHappyMgr.ins },
  },
  activityTabs: [
    happyTab(Activity_HappyDiscountShop, (data) => new SubHappyDiscountShopUI(data)),
    happyTab(Activity_HappyBargainShop, (data) => new SubHappyBargainShopUI(data)),
  ],
} satisfies Feature;
