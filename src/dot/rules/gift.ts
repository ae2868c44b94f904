/*
 * Holds the badges of the gifts that hang on payments, and the rows for those that come in
 * numbers. Most tests ask a goal line whether a gift is ready, while the direct recharge, the
 * exclusive visit and the refunds ask their managers. The daily tiers and the refund gifts get one
 * row for each id, which passes that id on to a rule found by name. The rest carry a fixed badge.
 */
import { LoginGiftMgr } from '../../activity/misc/gift/LoginGiftMgr';
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow, visit } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { GlobalUtil } from '../../common/GlobalUtil';
import { Activity_KaifuDirectUpgrade, Activity_KaifuExclusiveRechargeGift, Activity_KaifuOneGoldGift } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { dailyRecharge, TIERS } from '../../shop/gift/dailyRecharge';
import { directUpgrade, everydayBigGift, exclusiveRecharge } from '../../shop/gift/dayGifts';
import { ExclusiveRechargeGiftCfg } from '../../shop/gift/ExclusiveRechargeGiftCfg';
import { RechargeDirectlyCfg } from '../../shop/gift/RechargeDirectlyCfg';
import { RechargeDirectlyMgr } from '../../shop/gift/RechargeDirectlyMgr';
import { ZeroYuanGiftCfg } from '../../shop/gift/ZeroYuanGiftCfg';
import { ZeroYuanGiftMgr } from '../../shop/gift/ZeroYuanGiftMgr';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';

/**
 * Spread into the event lists of several rules below; an event added here reaches all of them.
 */
const recharged = [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_RechargeRmb];
/** Beside the numbers that `genRechargeDotType` gives others. */
const DAILY_TIER = 3;

/**
 * Names no `func` and no badge: the tier arrives as an argument, and the dot type comes from the
 * row in `reg_dailyRechargeUI`.
 */
export const Dot_dailyRechargeUI_draw = rule((tier: number) => ({
  events: [...recharged, Dot.DotEvent_ActivityGift, Dot.DotEvent_dailyRechargeUI_draw],
  test: () => dailyRecharge.state(tier) === 'ready',
}));
/**
 * Tier 2, for example, gets the dot type made from `DAILY_TIER` and 2, and the rule is then made
 * with 2.
 */
export const reg_dailyRechargeUI = (): DotRow[] =>
  TIERS.map((tier) => dot('Dot_dailyRechargeUI_draw', DotUtil.genRechargeDotType(DAILY_TIER, tier), tier));

export const Dot_everydayBigGiftUI_draw = rule(
  () => ({
    func: Func.Func_EverydayBigGift,
    events: [...recharged, Dot.DotEvent_everydayBigGiftUI_draw],
    test: () => anyReady(everydayBigGift),
  }),
  Badge.EverydayBigGiftDraw,
);

export const Dot_directUpgradeGiftUI_draw = rule(
  () => ({
    func: Func.Func_DirectUpgradeGift,
    act: [Activity_KaifuDirectUpgrade, 'listed'],
    events: [...recharged, Dot.DotEvent_ActivityGift],
    test: () => anyReady(directUpgrade),
  }),
  Badge.DirectUpgradeGiftDraw,
);

export const Dot_rechargeDirectlyUI_draw = rule(
  () => ({
    func: Func.Func_RechargeDirectly,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_RechargeRmb, Dot.DotEvent_rechargeDirectlyUI_draw, Dot.DotEvent_DailyPurchaseRwd],
    test() {
      // The day counts from the creation of the role and picks the gift, so the configured id and
      // the purchase record both follow from it.
      const day = LoginGiftMgr.ins().getCreateDays();
      const id = RechargeDirectlyCfg.ins().getId(day);
      // The last day still counts: with a limit of 7, day 7 goes on and day 8 is dark. A day
      // without a configured gift ends here too, before its missing id could be used for the
      // recharge id.
      if (day > GlobalUtil.ins().getValue('tenyuan_gift_time_limit') || id === undefined) return false;
      // Lit between paying and taking: the recharge is there, but the day is not yet among the
      // gifts received.
      return (
        !RechargeDirectlyMgr.ins().isInDailyPurchaseGift(day) &&
        RechargeMgr.ins().hasRechargeDirectlyType(RechargeDirectlyCfg.ins().getRechargeId(id))
      );
    },
  }),
  Badge.RechargeDirectlyDraw,
);

/** Only the first products have gifts that call. */
const CALLING = 2;
export const Dot_exclusive_RechargeGift_draw = rule(
  () => ({
    func: Func.Func_ExclusiveRechargeGift,
    act: [Activity_KaifuExclusiveRechargeGift, 'kaifu'],
    events: [...recharged, Dot.DotEvent_ActivityGift],
    // `slice` takes the first two ids in the order of the list, or fewer if there are not so many.
    // A third product that is ready does not light this badge.
    test: () =>
      exclusiveRecharge
        .ids()
        .slice(0, CALLING)
        .some((id) => exclusiveRecharge.state(id) === 'ready'),
  }),
  Badge.ExclusiveRechargeGiftDraw,
);
/** For who has bought the product before the first of them. */
export const Dot_ExclusiveRechargeGift_login = rule(
  () => ({
    func: Func.Func_ExclusiveRechargeGift,
    act: [Activity_KaifuExclusiveRechargeGift, 'kaifu'],
    events: [Dot.DotEvent_RechargeRmb, Dot.DotEvent_KaifuTime],
    test() {
      const [first] = ExclusiveRechargeGiftCfg.ins().getRechargeIds();
      // With no recharge ids `first` is undefined, the comparison is false and nothing further is
      // asked. If the first id is 7, the history of product 6 decides, and the badge goes dark
      // once the exclusive gifts have all been taken.
      return first > 0 && RechargeMgr.ins().getHistoryRechargeCnt(first - 1) > 0 && !RechargeMgr.ins().isGetAllExclusiveRechargeGift();
    },
  }),
  Badge.ExclusiveRechargeGiftVisit,
);

/**
 * A plain array, unlike the `reg_` functions here, since its single row needs no configuration.
 */
export const reg_oneGoldGiftUI = [visit(Badge.OneGoldGiftVisit, Func.Func_OneGoldGift, Activity_KaifuOneGoldGift)];

export const Dot_mainTownUI_zeroYuanGiftUI_draw = rule((giftId: number) => ({
  func: Func.Func_ZeroYuanGift,
  events: [Dot.DotEvent_mainTownUI_zeroYuanGiftUI_draw, Dot.DotEvent_KaifuTime],
  test: () => ZeroYuanGiftMgr.ins().refundOf(giftId) === 'due',
}));
/**
 * One row for each gift's refund, then a single visit row for the whole panel.
 */
export const reg_mainTownUI_zeroYuanGiftUI = (): DotRow[] => [
  ...ZeroYuanGiftCfg.ins()
    .getAllIds()
    .map((id) => dot('Dot_mainTownUI_zeroYuanGiftUI_draw', DotUtil.genZeroYuanGiftDotType(id), id)),
  visit(Badge.ZeroYuanGiftVisit, Func.Func_ZeroYuanGift),
];
