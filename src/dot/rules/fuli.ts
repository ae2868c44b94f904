/*
 * Holds the badge rules of the sign-in, the level and online gifts, the cash tree, the world level
 * and the level-limited shop. Each rule gives its function, the events that concern it and a test
 * that asks the managers or goal lines afresh. The sign-in rule takes the kind of sign-in as an
 * argument and names no badge here, while the others end with a fixed one.
 */
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { GlobalUtil } from '../../common/GlobalUtil';
import { fromTables } from '../../common/cnfRows';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliCashTreeMgr } from '../../shop/fuli/FuliCashTreeMgr';
import { FuliLvLimitShopCfg } from '../../shop/fuli/FuliLvLimitShopCfg';
import { FuliLvLimitShopMgr } from '../../shop/fuli/FuliLvLimitShopMgr';
import { FuliSigninMgr } from '../../shop/fuli/FuliSigninMgr';
import { FuliWorldLvMgr } from '../../shop/fuli/FuliWorldLvMgr';
import { lvGiftLine, onlineGiftLine, Signin_Recharge, Signin_Vip } from '../../shop/fuli/goalLines';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';

/** Who may sign in for more than the day. */
const signinGuards: Readonly<Record<number, () => boolean>> = {
  // The level needed comes from the global settings, and reaching it exactly is enough.
  [Signin_Vip]: () => RoleMgr.ins().getVip() >= GlobalUtil.ins().getValue('welfare_signin_vip_level'),
  [Signin_Recharge]: () => RechargeMgr.ins().getDailyRmb() > 0,
};
export const Dot_fuliUI_subFuliSigninUI_signin = rule((type: number) => ({
  func: Func.Func_FuliSignin,
  events: [Dot.DotEvent_fuliUI_subFuliSigninUI_signin, Dot.DotEvent_RechargeRmb, Dot.DotEvent_VipChange],
  // A type without a guard falls back to `true`, so the ordinary sign-in depends only on whether
  // its reward was drawn. With `Signin_Recharge` and nothing paid today the guard gives false, and
  // the draw is not even looked up.
  test: () => (signinGuards[type]?.() ?? true) && !FuliSigninMgr.ins().hasRewardDraw(type),
}));
export const Dot_fuliUI_subFuliLvGiftUI_draw = rule(
  () => ({
    func: Func.Func_FuliLvGift,
    events: [Dot.DotEvent_fuliUI_subFuliLvGiftUI_draw, Dot.DotEvent_PlayerUpgrade],
    test: () => anyReady(lvGiftLine),
  }),
  Badge.FuliLvGiftDraw,
);
export const Dot_fuliUI_subFuliOnlineGiftUI_draw = rule(
  () => ({
    func: Func.Func_FuliOnlineGift,
    events: [Dot.DotEvent_fuliUI_subFuliOnlineGiftUI_draw, Dot.DotEvent_OnlineGiftTime],
    test: () => anyReady(onlineGiftLine),
  }),
  Badge.FuliOnlineGiftDraw,
);
/** Nobody has shaken the tree yet, or a chest can be opened. */
export const Dot_fuliUI_subFuliCashTreeUI_draw = rule(
  () => ({
    func: Func.Func_FuliCashTree,
    events: [Dot.DotEvent_fuliUI_subFuliCashTreeUI_draw, Dot.DotEvent_PlayerUpgrade],
    // With a count of 0 the chests are not asked about; from the first shake on, they alone
    // decide.
    test: () => FuliCashTreeMgr.ins().getCurTimes() === 0 || FuliCashTreeMgr.ins().canOpenChest(),
  }),
  Badge.FuliCashTreeDraw,
);
export const Dot_fuliUI_subFuliWorldLvUI_drawBtn = rule(
  () => ({
    func: Func.Func_FuliWorldLv,
    events: [Dot.DotEvent_fuliUI_subFuliWorldLvUI_drawBtn],
    test: () => FuliWorldLvMgr.ins().canDrawReward(),
  }),
  Badge.FuliWorldLvDraw,
);

export const Dot_fuliUI_subFuliLvLimitShopUI_draw = rule(
  () => ({
    func: Func.Func_FuliLvLimitShop,
    events: [Dot.DotEvent_fuliUI_subFuliLvLimitShopUI_draw],
    test: () => FuliLvLimitShopMgr.ins().isShopListCanBuy(),
  }),
  Badge.FuliLvLimitShopDraw,
);

/**
 * Gathers the buying levels of the shop's ids in a set, where offers with the same level fall
 * together. It is a function to be called, so the configuration is not read while the module
 * loads.
 */
const buyLevels = fromTables(
  () =>
    new Set(
      FuliLvLimitShopCfg.ins()
        .getIds()
        .map((id) => FuliLvLimitShopCfg.ins().getBuyLv(id)),
    ),
);
/** The role has just come to a level from which an offer can be bought. */
export const Dot_fuliUI_subFuliLvLimitShopUI_login = rule(
  () => ({
    func: Func.Func_FuliLvLimitShop,
    events: [Dot.DotEvent_PlayerUpgrade],
    // The level must equal a buying level, not merely exceed it. With offers from 50 and 80 the
    // badge can light at 50, is dark at 51 and can light again at 80.
    test: () => FuliLvLimitShopMgr.ins().isShopListValid() && buyLevels().has(RoleMgr.ins().getLv()),
  }),
  Badge.FuliLvLimitShopVisit,
);
