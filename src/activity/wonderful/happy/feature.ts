/*
 * Gathers what the happy activities plug into the game: two panels, dot rules, a message handler,
 * town icons, the step after a challenge fight, three shops and the hub's tabs. Shops are given as
 * their ins functions and tabs as factories, so building this object calls neither. Each tab entry
 * ties an activity id to its page, and the growth activities in upIds share one page class.
 */
import type { Feature } from '../../../app/Feature';
import { icon, hubIcon } from '../../../hud/town/townIcons';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/happy';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { FightType_ChallengeActivity16 } from '../../../ids/fightTypes';
import { Func_HappyActivity } from '../../../ids/functions';
import { Panel_HappyActivityUI, Panel_IntegralHappyUI } from '../../../ids/panels';
import { Shop_HappyBargain, Shop_HappyConsume, Shop_HappyDiscount } from '../../../ids/shops';
import { HappyActivityUI } from './HappyActivityUI';
import { HappyBargainShopCfg, HappyDiscountShopCfg } from './HappyShopCfg';
import { HappyBargainShopMgr, HappyDiscountShopMgr } from './HappyShopMgr';
import { SubHappyBargainShopUI, SubHappyDiscountShopUI } from './happyShops';
import { happyTab, Tab_HappyChallenge, upIds } from './happyTabs';
import { IntegralHappyCfg } from './IntegralHappyCfg';
import { IntegralHappyMgr } from './IntegralHappyMgr';
import { IntegralHappyMsgHdlr } from './IntegralHappyMsgHdlr';
import { IntegralHappyUI } from './IntegralHappyUI';
import { SubHappyChallengeUI } from './SubHappyChallengeUI';
import { SubHappyTotalRechargeUI } from './SubHappyTotalRechargeUI';
import { SubHappyUpUI } from './SubHappyUpUI';

/**
 * The shop ids used as keys must agree with those the classes set for themselves: IntegralHappyCfg
 * calls init with Shop_HappyConsume and IntegralHappyMgr has it as shop_id, so both stand under
 * that key. The followUp of the challenge fight opens the hub on the challenge tab, where the
 * player can go on with the next stage.
 */
export const happy = {
  panels: { [Panel_HappyActivityUI]: HappyActivityUI, [Panel_IntegralHappyUI]: IntegralHappyUI },
  dots,
  handlers: [IntegralHappyMsgHdlr],
  townIcons: {
    hubs: [
      {
        ...hubIcon('happyActivityGrp', 3001, 3016, Panel_HappyActivityUI, {
          place: 8,
          func: Func_HappyActivity,
          dot: Badge.Happy,
          icon: '01huanlehuodong',
        }),
        // Stands after the spread, so it would win over a visitDot that hubIcon returned.
        visitDot: () => Badge.HappyFirstVisit,
      },
    ],
    shops: [icon('integralHappyGrp', [Activity.Activity_KaifuIntegralHappy, Activity.Activity_BgIntegralHappy], Panel_IntegralHappyUI)],
  },
  fights: { [FightType_ChallengeActivity16]: { followUp: () => openPanel(Panel_HappyActivityUI, { tabType: Tab_HappyChallenge }) } },
  shops: {
    [Shop_HappyDiscount]: { cfg: HappyDiscountShopCfg.ins, mgr: HappyDiscountShopMgr.ins },
    [Shop_HappyBargain]: { cfg: HappyBargainShopCfg.ins, mgr: HappyBargainShopMgr.ins },
    [Shop_HappyConsume]: { cfg: IntegralHappyCfg.ins, mgr: IntegralHappyMgr.ins },
  },
  activityTabs: [
    happyTab(Activity.Activity_HappyChallenge, (data) => new SubHappyChallengeUI(data)),
    happyTab(Activity.Activity_HappyDiscountShop, (data) => new SubHappyDiscountShopUI(data)),
    happyTab(Activity.Activity_HappyBargainShop, (data) => new SubHappyBargainShopUI(data)),
    happyTab(Activity.Activity_HappyTotalRecharge, (data) => new SubHappyTotalRechargeUI(data)),
    ...upIds.map((id) => happyTab(id, (data) => new SubHappyUpUI(data))),
  ],
} satisfies Feature;
