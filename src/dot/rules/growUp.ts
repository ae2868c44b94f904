/*
 * Gives the badges of the growth gifts and of the seven-star gift, which share one hub and the
 * same two events. `reg_growUpGiftUI` wraps the leaf of each growth gift in the branch of its tab
 * and puts the seven stars beside them. Tabs count from 0 and plans from 1: index 0 belongs to tab
 * `Tab_GrowUp` and plan 1.
 */
import { growthGift } from '../../activity/wonderful/growUp/growthGift';
import { GrowUpGiftMgr } from '../../activity/wonderful/growUp/GrowUpGiftMgr';
import { GIFTS, GrowUpUtil, Tab_GrowUp } from '../../activity/wonderful/growUp/GrowUpUtil';
import { SevenStarGiftMgr } from '../../activity/wonderful/happy/SevenStarGiftMgr';
import { SevenStarGiftUtil } from '../../activity/wonderful/happy/SevenStarGiftUtil';
import { comp, dot } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_KaifuSevenStarGift } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityGift, DotEvent_RechargeRmb } from '../../ids/dotEvents';
import { Func_GrowUpGift, Func_SevenStarGift } from '../../ids/functions';

const events = [DotEvent_ActivityGift, DotEvent_RechargeRmb];

/**
 * The badge number follows from the plan, so plan 1 has `FirstGrowUpGiftDraw` + 1. The numbers
 * after that base must stay free for as many plans as there are gifts.
 */
export const Dot_kaifuActivityUI_subGrowUpGiftUI_draw = rule(
  (plan: number) => ({
    func: Func_GrowUpGift,
    events,
    // The goals are looked at last, once the gifts are open and this plan is active.
    test: () => GrowUpUtil.checkGrowUpGiftOpen() && GrowUpGiftMgr.ins().checkGiftActive(plan) && anyReady(growthGift(plan)),
  }),
  (plan) => Badge.FirstGrowUpGiftDraw + plan,
);
/** One for each gift, as its tab shows it; the seven stars stand in the same hub. */
export const reg_growUpGiftUI = [
  ...Array.from({ length: GIFTS }, (_, i) =>
    comp(GrowUpUtil.subLayerId2DotType(Tab_GrowUp + i)!, [dot('Dot_kaifuActivityUI_subGrowUpGiftUI_draw', i + 1)]),
  ),
  dot('Dot_kaifuActivityUI_subSevenStarGiftGiftUI_draw'),
];

/**
 * One description for three badges, so that they light on the same condition; a change to the test
 * reaches all of them.
 */
const bigGift = (): Rule => ({
  func: Func_SevenStarGift,
  events,
  test: () => SevenStarGiftUtil.checkSevenStarGiftOpen() && SevenStarGiftMgr.ins().isBigGiftDue(),
});
export const Dot_kaifuActivityUI_subSevenStarGiftGiftUI_draw = rule(bigGift, Badge.SevenStarGiftDraw);
export const Dot_kaifuActivityUI_subSevenStarGiftGiftUI_draws = rule(bigGift, Badge.SevenStarGiftBigDraw);
/**
 * The same condition, bound to the activity as well. `as const` keeps the pair a tuple, where
 * TypeScript would otherwise widen it to an array.
 */
export const Dot_SevenStarGiftUI_draw = rule(
  () => ({ ...bigGift(), act: [Activity_KaifuSevenStarGift, 'kaifu'] as const }),
  Badge.SevenStarGiftActivity,
);
