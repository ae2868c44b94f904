/*
 * Holds the reward dots of the wonderful activities. Nearly all the rules have the same shape: a
 * function id, an activity id, the events that can change the answer, and a test that asks
 * anyReady about a set of goals. They differ in where the activity id comes from: some fix it,
 * others take it as a parameter so that one rule can serve several activities.
 */
import { continueRecharge, limitTarget, loginReward, powerOfFate, strongestFaXiang, xilianCarnival } from '../../activity/wonderful/goals/goalLines';
import {
  accumulateCharge,
  colorStones,
  dailyRecharge,
  dailyRechargeActivity,
  festivalRebate,
  growUpGift,
} from '../../activity/wonderful/recharge/rechargeLines';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

export const Dot_wonderfulActivityUI_subAccumulateChargeUI_draw = rule(
  () => ({
    func: Func.Func_AccumulateCharge,
    act: Activity.Activity_WonderfulAccumulateCharge,
    events: [Event.DotEvent_RechargeRmb, Event.DotEvent_WonderfulActivityA, Event.DotEvent_WonderfulActivityB, Event.DotEvent_ActivityOpenChange],
    test: () => anyReady(accumulateCharge),
  }),
  Badge.AccumulateChargeDraw,
);
export const Dot_wonderfulActivityUI_subFestivalRebateUI_draw = rule(
  () => ({
    func: Func.Func_FestivalRebate,
    act: Activity.Activity_WonderfulFestivalRebate,
    events: [Event.DotEvent_WonderfulActivityA, Event.DotEvent_WonderfulActivityB, Event.DotEvent_ActivityOpenChange],
    test: () => anyReady(festivalRebate),
  }),
  Badge.FestivalRebateDraw,
);
/**
 * The last event carries the same name as the rule itself, as several rules below also do; it
 * concerns this dot alone.
 */
export const Dot_wonderfulActivityUI_subLoginRewardUI_draw = rule(
  () => ({
    func: Func.Func_LoginReward,
    act: Activity.Activity_WonderfulLoginReward,
    events: [
      Event.DotEvent_WonderfulActivityA,
      Event.DotEvent_ActivityStateChange,
      Event.DotEvent_ActivityOpenChange,
      Event.DotEvent_wonderfulActivityUI_subLoginRewardUI_draw,
    ],
    test: () => anyReady(loginReward),
  }),
  Badge.LoginRewardDraw,
);
/** These name their activity first. */
const typeOf = (_activityId: number, type: number): number => type;
/**
 * The body needs only the activity id. The type is there for typeOf, which takes the same two
 * arguments and returns the second as the badge: for (7, 3) the activity is 7 and the badge is 3.
 */
export const Dot_wonderfulActivityUI_subLimitTargetUI_draw = rule(
  (activityId: number, _type: number) => ({
    func: Func.Func_LimitTarget,
    act: activityId,
    events: [
      Event.DotEvent_WonderfulActivityA,
      Event.DotEvent_ActivityStateChange,
      Event.DotEvent_ActivityOpenChange,
      Event.DotEvent_AuxUpgrade,
      Event.DotEvent_Aux2Upgrade,
    ],
    // The goals are made for the given activity, so the id here has to be the one in act.
    test: () => anyReady(limitTarget(activityId)),
  }),
  typeOf,
);
export const Dot_wonderfulActivityUI_subTotalRechargeUI_draw = rule(
  () => ({
    func: Func.Func_WonderfulActivity,
    act: Activity.Activity_WonderfulTotalRecharge,
    events: [
      Event.DotEvent_ActRechargeConsume,
      Event.DotEvent_ActivityOpenChange,
      Event.DotEvent_wonderfulActivityUI_subTotalRechargeUI_draw,
      Event.DotEvent_ActivityStateChange,
    ],
    test: () => anyReady(colorStones),
  }),
  Badge.WonderfulTotalRechargeDraw,
);
export const Dot_wonderfulActivityUI_subContinueRechargeUI_draw = rule(
  () => ({
    func: Func.Func_WonderfulActivity,
    act: Activity.Activity_WonderfulContinueRecharge,
    events: [
      Event.DotEvent_ActRechargeConsume,
      Event.DotEvent_ActivityOpenChange,
      Event.DotEvent_wonderfulActivityUI_subContinueRechargeUI_draw,
      Event.DotEvent_ActivityStateChange,
    ],
    test: () => anyReady(continueRecharge),
  }),
  Badge.ContinueRechargeDraw,
);
/**
 * The two ids travel together. The default of the rule below is replaced as a whole, so a caller
 * that passes a place must give both.
 */
interface Place {
  activityId: number;
  funcId: number;
}
/**
 * Called without an argument, this covers the pet skill xilian activity under the general function
 * id. The same rule can stand elsewhere when a row passes another place.
 */
export const Dot_wonderfulActivityUI_subXilianCarnivalUI_draw = rule(
  ({ activityId, funcId }: Place = { activityId: Activity.Activity_WonderfulPetSkillXilian, funcId: Func.Func_WonderfulActivity }) => ({
    func: funcId,
    act: activityId,
    events: [
      Event.DotEvent_ActRechargeConsume,
      Event.DotEvent_ActivityOpenChange,
      Event.DotEvent_wonderfulActivityUI_subXilianCarnivalUI_draw,
      Event.DotEvent_ActivityStateChange,
    ],
    test: () => anyReady(xilianCarnival(activityId)),
  }),
);
export const Dot_wonderfulActivityUI_subPowerOfFate_draw = rule((activityId: number) => ({
  func: Func.Func_WonderfulActivity,
  act: activityId,
  events: [Event.DotEvent_MinggePower],
  // The goals are the same whatever activity is passed; the id only fills act.
  test: () => anyReady(powerOfFate),
}));
export const Dot_wonderfulActivityUI_subStrongestFaXiang_draw = rule((activityId: number) => ({
  func: Func.Func_WonderfulActivity,
  act: activityId,
  events: [Event.DotEvent_wonderfulActivityUI_subStrongestFaXiang_draw],
  // As with the fate rule above, the parameter reaches act but not the goals.
  test: () => anyReady(strongestFaXiang),
}));
/**
 * The badge again comes from the second argument through typeOf, while the first one selects both
 * the activity and its goals.
 */
export const Dot_wonderfulActivityUI_subGrowUpGiftUI_draw = rule(
  (activityId: number, _type: number) => ({
    func: Func.Func_WonderfulActivity,
    act: activityId,
    events: [
      Event.DotEvent_RechargeRmb,
      Event.DotEvent_ActivityOpenChange,
      Event.DotEvent_wonderfulActivityUI_subGrowUpGiftUI_draw,
      Event.DotEvent_ActivityStateChange,
    ],
    test: () => anyReady(growUpGift(activityId)),
  }),
  typeOf,
);
export const Dot_wonderfulActivityUI_subDailyRecharge_draw = rule(
  () => ({
    func: Func.Func_DailyRechargeWonderful,
    events: [Event.DotEvent_WonderfulFreedomAccuRecharge, Event.DotEvent_ActivityOpenChange],
    // No act is given here, so dailyRechargeActivity stands in for it. A result of 0 keeps the dot
    // off without looking at the rewards.
    test: () => dailyRechargeActivity() > 0 && anyReady(dailyRecharge),
  }),
  Badge.DailyRechargeSelectDraw,
);
