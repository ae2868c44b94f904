/*
 * Lights dots for draws that the player can make with a free turn, a ticket or a turn earned
 * otherwise. Rules for a single voucher can use byVoucher, which fills in activity, events, items
 * and test; the others spell these out. Item counts taken here go through held, which gives 0 for
 * a missing id, so an unset voucher leaves the dot dark. Rules with a badge as second argument
 * belong to one place, while those that take an activityId get their badge from whoever makes the
 * dot.
 */
import { TurnTreasureCfg } from '../../activity/base/draw/TurnTreasureCfg';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { FaxiangTreasureMgr, Xunbao_Free, Xunbao_Item } from '../../activity/base/draw/FaxiangTreasureMgr';
import { XiyouTreasureCfg } from '../../activity/base/draw/XiyouTreasureCfg';
import { XiyouTreasureMgr } from '../../activity/base/draw/XiyouTreasureMgr';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { TreasureMgr } from '../../activity/base/treasure/TreasureMgr';
import { ZhanwenTreasureCfg } from '../../activity/base/treasure/ZhanwenTreasureCfg';
import { OptionalTreasureCfg } from '../../activity/festival/draw/OptionalTreasureCfg';
import { HefuConsumeTreasureMgr } from '../../activity/hefu/draw/HefuConsumeTreasureMgr';
import { type Rule, rule } from '../../app/dot/rule';
import { NetTimer } from '../../app/NetTimer';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { TianxianTreasureMgr } from '../../growth/aux2/treasure/TianxianTreasureMgr';
import { XingjunTreasureUtil } from '../../growth/aux2/treasure/XingjunTreasureUtil';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

/** An item that no row names is never held. */
const held = (itemId: number): number => (itemId ? BagMgr.ins().getItemCountByItemId(itemId) : 0);
/**
 * Shared by rules whose answer can change with an activity's opening, the tickets or a draw just
 * made.
 */
const drawn = [Dot.DotEvent_ActivityOpenChange, Dot.DotEvent_TreasureTicketChange, Dot.DotEvent_TreasureAward];

/** The player holds an item that pays for a draw of an activity which the server's opening brings. */
const byVoucher = (func: number, activityId: number, voucher: () => number, more: Partial<Rule> = {}): Rule => ({
  func,
  act: [activityId, 'kaifu'],
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_KaifuTime],
  // The voucher is a function, so its id is asked for when needed and not fixed when the rule is
  // made.
  items: () => [voucher()],
  test: () => held(voucher()) > 0,
  ...more,
});

export const Dot_treasureUI_subTreasureUI_treasureBtn = rule(
  () => ({
    func: Func.Func_Treasure,
    act: Activity.Activity_WonderfulTreasure,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_OnlineGiftTime, ...drawn],
    // Strictly later, so in the very second of the next time the draw isn't shown yet. As no push
    // marks that moment, the answer can change by time alone.
    test: () => NetTimer.ins().getServerTime() > TreasureMgr.ins().getTreasureNextTime(),
  }),
  Badge.TreasureFree,
);
/**
 * A separate badge from the free draw above, so a ticket and a free turn of the same page are
 * shown independently.
 */
export const Dot_treasureUI_subTreasureUI_treasureBtn2 = rule(
  () => byVoucher(Func.Func_Treasure, Activity.Activity_Treasure2001, () => TreasureMgr.ins().getTreasureVoucherId()),
  Badge.TreasureVoucher,
);
export const Dot_godTreasureUI_subGodEquipDialUI_treasureBtn = rule(
  () => byVoucher(Func.Func_GodEquipDial, Activity.Activity_TreasureGodEquipDial, () => TreasureMgr.ins().getGodEquipVoucherId()),
  Badge.GodEquipDialDraw,
);
/** The dial has two activities. */
const luckyDialTurns = (): boolean =>
  KaifuActivityMgr.ins().isActivityOpen(Activity.Activity_TreasureLuckyDial) ||
  ActivityMgr.ins().isActivityOpen(Activity.Activity_WonderfulLuckyDial);
/**
 * With two possible activities there is no single act to name, so the test checks by itself that
 * one of them is open.
 */
export const Dot_godTreasureUI_subLuckyDialUI_treasureBtn = rule((): Rule => {
  const voucher = (): number => TreasureMgr.ins().getShenyinVoucherId();
  return {
    func: Func.Func_LuckyDial,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_KaifuTime],
    items: () => [voucher()],
    // Both parts are needed: a voucher kept after the dial has closed doesn't light the dot.
    test: () => luckyDialTurns() && held(voucher()) > 0,
  };
}, Badge.LuckyDialDraw);
/**
 * The last argument of byVoucher is spread over its defaults: events and test are replaced, not
 * extended, while func, act and items stay.
 */
export const Dot_godTreasureUI_subGodPetDialUI_treasureBtn = rule(() => {
  const mgr = (): TreasureMgr => TreasureMgr.ins();
  // A cost of zero counts as not covered; without that check, holding nothing would pass as 0 >=
  // 0. At a cost of 5, 4 pieces are too few and 5 are enough.
  const covers = (): boolean => mgr().getRefineMonsterCost() > 0 && held(mgr().getRefineMonsterId()) >= mgr().getRefineMonsterCost();
  return byVoucher(Func.Func_GodPetDial, Activity.Activity_TreasureGodPetDial, () => mgr().getRefineMonsterId(), {
    events: drawn,
    // Once all rewards are taken, the dot stays dark however many pieces are held.
    test: () => covers() && !mgr().isGetAllReward(),
  });
}, Badge.GodPetDialDraw);
export const Dot_zhanwenTreasureUI_treasureBtn = rule(
  () => byVoucher(Func.Func_ZhanwenTreasure, Activity.Activity_TreasureZhanwenTreasure, () => ZhanwenTreasureCfg.ins().getTreasureVoucherId()),
  Badge.ZhanwenTreasure,
);
export const Dot_mainTownUI_tianxianTreasure = rule(
  (): Rule => ({
    func: Func.Func_TianxianTreasure,
    act: [Activity.Activity_TreasureXunbaoTreasure, 'kaifu'],
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_Xunbao, Dot.DotEvent_BagItemChange],
    // A free call lights the dot without any item. Otherwise one piece of the plain or the
    // advanced item is enough, and a key without a value counts as none held.
    test: () =>
      TianxianTreasureMgr.ins().isFree() ||
      ['tianxianxunbao_itemId', 'tianxianxunbao_itemId_advanced'].some((key) => held(GlobalUtil.ins().getValue(key)) > 0),
  }),
  Badge.TianxianTreasure,
);
export const Dot_FaxiangTreasure_draw = rule(
  (): Rule => ({
    func: Func.Func_FaxiangTreasure,
    act: [Activity.Activity_TreasureFaxiangTreasure, 'kaifu'],
    events: [Dot.DotEvent_Xunbao, Dot.DotEvent_BagItemChange, Dot.DotEvent_ActRechargeConsume],
    // Asks for a single draw and for ten, and accepts just the states free and paid by item. A
    // draw that would cost gold therefore leaves the dot dark.
    test: () => [1, 10].some((count) => [Xunbao_Free, Xunbao_Item].includes(FaxiangTreasureMgr.ins().getXunbaoStatus(count))),
  }),
  Badge.FaxiangTreasureDraw,
);
export const Dot_mainTownUI_xingjunTreasureUI_free = rule(
  (): Rule => ({
    func: Func.Func_XingjunTreasure,
    act: [Activity.Activity_TreasureXingjunTreasure, 'kaifu'],
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_Xunbao, Dot.DotEvent_BagItemChange],
    // Free times are looked up by activity id in the manager that the rule above uses too; a
    // ticket counts just as well.
    test: () => FaxiangTreasureMgr.ins().getFreeTimes(Activity.Activity_TreasureXingjunTreasure) > 0 || XingjunTreasureUtil.getTicketCount() > 0,
  }),
  Badge.XingjunTreasureFree,
);
export const Dot_turnTreasureUI_treasure = rule(
  (): Rule => ({
    func: Func.Func_TurnTreasure,
    act: [Activity.Activity_KaifuTurnTreasure, 'kaifu'],
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_KaifuTime, Dot.DotEvent_turnTreasureUI_treasure],
    // Compares the turns earned by the recharge with those used. If 30 earns two turns, one used
    // gives 2 > 1 and a lit dot, two used give 2 > 2 and a dark one.
    test: () => TurnTreasureCfg.ins().getAllCount(ActivityMgr.ins().getTrunTreasureRmb()) > ActivityMgr.ins().getTrunTreasureCount(),
  }),
  Badge.TurnTreasure,
);
export const Dot_AwakeTreasure_Treasure = rule(
  (): Rule => ({
    func: Func.Func_AwakeTreasure,
    act: [Activity.Activity_TreasureAwakeTreasure, 'listed'],
    events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_TreasureTicketChange, Dot.DotEvent_TreasureAward],
    // The ticket id comes from the global settings, and held turns a missing one into a count of
    // 0.
    test: () => held(GlobalUtil.ins().getValue('juexingxunbao_ticket_id')) > 0,
  }),
  Badge.AwakeTreasure,
);
export const Dot_hefuConsumeTreasureUI_treasure = rule((activityId: number): Rule => ({
  func: Func.Func_HefuConsumeTreasure,
  act: activityId,
  events: [Dot.DotEvent_KaifuTime, Dot.DotEvent_HefuConsumeTreasure],
  // Lit while the manager's count is above zero; no item is looked at.
  test: () => HefuConsumeTreasureMgr.ins().getCount() > 0,
}));
export const Dot_optionalTreasureUI_ticket = rule((activityId: number): Rule => ({
  func: Func.Func_TownBtn,
  act: activityId,
  events: [Dot.DotEvent_PlayerUpgrade, ...drawn],
  items: () => [OptionalTreasureCfg.ins().getTreasureVoucherId()],
  // Reads the voucher id anew, as the items function does, so both follow the same setting.
  test: () => held(OptionalTreasureCfg.ins().getTreasureVoucherId()) > 0,
}));
/**
 * An activityId of 0 spreads to nothing, so the rule then has no act and isn't bound to one
 * activity. With 6012 it gets act [6012, 'kaifu'].
 */
export const Dot_xiyouTreasureUI_ticket = rule((activityId: number): Rule => ({
  func: Func.Func_XiyouTreasure,
  ...(activityId && { act: [activityId, 'kaifu'] as const }),
  events: [Dot.DotEvent_PlayerUpgrade, ...drawn],
  items: () => [XiyouTreasureCfg.ins().getTreasureVoucherId()],
  // The opening is checked here as well, since a rule made with 0 has no act that could do it.
  test: () => XiyouTreasureMgr.ins().isOpen() && held(XiyouTreasureCfg.ins().getTreasureVoucherId()) > 0,
}));
