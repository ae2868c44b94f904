/*
 * Defines the badge rules for the mingge and xiantong theme pages and for xianjun. Two helpers
 * build them: one takes a free test, the other wraps a goal line in anyReady and delegates to the
 * first. Rules for rewards go through the goal line helper, while the two shops bring a test of
 * their own, which looks for a single id that is both unlocked and has a remaining count above
 * zero. Event lists that several rules need are kept as shared arrays and spread into new ones.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { minggeRecharge, minggeSevenStar, minggeUp } from '../../activity/kaifu/themes/minggeLines';
import { MinggeShopCfg, MinggeShopMgr } from '../../activity/kaifu/themes/minggeShop';
import { xianjunTasks, xiantongLv, xiantongRecharge, xiantongUp } from '../../activity/kaifu/themes/xiantongLines';
import { XiantongShopCfg, XiantongShopMgr } from '../../activity/kaifu/themes/xiantongShop';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_KaifuMingge, Func_KaifuXianjun, Func_KaifuXiantong } from '../../ids/functions';

/**
 * The result type of rule() for a factory without arguments; rule<[]> fixes the type parameter
 * without a call.
 */
type RuleClass = ReturnType<typeof rule<[]>>;
/**
 * The badge number comes first here but goes last into rule(). Every rule built this way is tied
 * to an activity of the 'kaifu' kind.
 */
const of = (type: number, func: number, activityId: number, events: readonly number[], test: () => boolean): RuleClass =>
  rule((): Rule => ({ func, act: [activityId, 'kaifu'], events, test }), type);
/** Something can be claimed. */
const claim = (type: number, func: number, activityId: number, line: GoalLine, events: readonly number[]): RuleClass =>
  of(type, func, activityId, [Event.DotEvent_ActivityGift, ...events], () => anyReady(line));

/**
 * Shared by the two mingge rules that follow. claim() copies it into a new array, so the shared
 * one stays unchanged.
 */
const worn = [Event.DotEvent_MinggeEquip];
/**
 * DotEvent_ActivityGift is not in the list given here because claim() puts it in front, so that
 * taking a reward leads to a new test.
 */
export const Dot_kaifuActivityUI_subMinggeUpUI_draw = claim(Badge.KaifuMinggeUpDraw, Func_KaifuMingge, Act.Activity_KaifuMinggeUp, minggeUp, worn);
/** Some of its tasks count what lies in the bag. */
export const Dot_kaifuActivityUI_subMinggeSevenStarUI_draw = claim(
  Badge.MinggeSevenStarDraw,
  Func_KaifuMingge,
  Act.Activity_KaifuMinggeSevenStar,
  minggeSevenStar,
  [Event.DotEvent_MinggeBagChange, ...worn],
);
/**
 * Listens to recharging instead of to worn, since equipping is no part of its trigger list.
 */
export const Dot_kaifuActivityUI_subMinggeRechargeUI_draw = claim(
  Badge.KaifuMinggeRechargeDraw,
  Func_KaifuMingge,
  Act.Activity_KaifuMinggeRecharge,
  minggeRecharge,
  [Event.DotEvent_RechargeRmb],
);
/** Some limited goods are left that the server has unlocked. */
export const Dot_kaifuActivityUI_subMinggeShopUI_buy = of(
  Badge.KaifuMinggeShopBuy,
  Func_KaifuMingge,
  Act.Activity_KaifuMinggeShop,
  [Event.DotEvent_ShopListChange, Event.DotEvent_MinggeEquip, Event.DotEvent_GoldenMingge, Event.DotEvent_ActivityGift],
  () =>
    MinggeShopCfg.ins()
      .getIds()
      .some((id) => KaifuActivityMgr.ins().isInMinggeShopGift(id) && MinggeShopMgr.ins().getLave(id) > 0),
);

/**
 * Shared by the xiantong upgrade, xianjun and xiantong shop rules. The shop compares xiantongLv()
 * with the required count by >=, so goods that require 5 are unlocked at exactly 5 and still
 * closed at 4.
 */
const raised = [Event.DotEvent_Aux2Change, Event.DotEvent_Aux2Upgrade];
export const Dot_kaifuActivityUI_subXiantongUpUI_draw = claim(
  Badge.KaifuXiantongUpDraw,
  Func_KaifuXiantong,
  Act.Activity_KaifuXiantongUp,
  xiantongUp,
  [Event.DotEvent_ShenqiChange, Event.DotEvent_PlayerUpgrade, ...raised],
);
/**
 * Besides recharging it follows the player's level, unlike its mingge counterpart.
 */
export const Dot_kaifuActivityUI_subXiantongRechargeUI_draw = claim(
  Badge.KaifuXiantongRechargeDraw,
  Func_KaifuXiantong,
  Act.Activity_KaifuXiantongRecharge,
  xiantongRecharge,
  [Event.DotEvent_RechargeRmb, Event.DotEvent_PlayerUpgrade],
);
/**
 * Belongs to Func_KaifuXianjun, not to the xiantong function its neighbours use.
 */
export const Dot_kaifuActivityUI_subXianjun_draw = claim(Badge.KaifuXianjunDraw, Func_KaifuXianjun, Act.Activity_KaifuXianJun, xianjunTasks, raised);
/** Some unlocked limited goods are left. */
export const Dot_kaifuActivityUI_subXiantongShopUI_buy = of(
  Badge.KaifuXiantongShopBuy,
  Func_KaifuXiantong,
  Act.Activity_KaifuXiantongShop,
  [Event.DotEvent_ShopListChange, Event.DotEvent_PlayerUpgrade, ...raised],
  () =>
    XiantongShopCfg.ins()
      .getIds()
      .some((id) => xiantongLv() >= XiantongShopCfg.ins().getCondCnt(id) && XiantongShopMgr.ins().getLave(id) > 0),
);
