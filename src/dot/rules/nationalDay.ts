/*
 * Holds the rules for the National Day pages of the festival screen. Each is made for an activity
 * id, which it passes on as act, and some also take their function as an argument. The tests read
 * goal lines, a static flag or the pack of the day.
 */
import { giftOfToday } from '../../activity/festival/nationalDay/nationalGift';
import { carnival, nationalHigh } from '../../activity/festival/nationalDay/nationalLines';
import { SubNationalDayBlessUI } from '../../activity/festival/nationalDay/SubNationalDayBlessUI';
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_WonderfulNationalDayHigh } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_FestivalActivity } from '../../ids/functions';

/**
 * Shared by the two rules that test goal lines, each of which puts the event of its own page in
 * front.
 */
const changes = [Event.DotEvent_RechargeRmb, Event.DotEvent_ActivityStateChange];

export const Dot_festivalUI_subNationalDayCarnival = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_festivalUI_subNationalDayCarnival, ...changes],
  test: () => anyReady(carnival),
}));
export const Dot_festivalUI_subNationalDayHigh = rule((activityId: number) => ({
  func: Func_FestivalActivity,
  act: activityId,
  events: [Event.DotEvent_festivalUI_subNationalDayHigh, ...changes],
  // The lines depend on the activity, so one rule serves each activity id it is given.
  test: () => anyReady(nationalHigh(activityId)),
}));
/**
 * The badge is the dot type, and the activity id after it becomes the rule's argument.
 */
export const reg_wonderfulActivityUI_SubNationalDayHigh = [
  dot('Dot_festivalUI_subNationalDayHigh', Badge.WonderfulNationalDayHighDraw, Activity_WonderfulNationalDayHigh),
];
export const Dot_festivalUI_subNationalDayBless_login = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_festivalUI_subNationalDayBless_login],
  // Reads a static flag of the page class at test time, so the dot follows its latest value and
  // not the one from loading.
  test: () => SubNationalDayBlessUI.isOnce,
}));
/** Until the pack of the day is bought. */
export const Dot_festivalUI_subNationalDayGift = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_RechargeRmb, Event.DotEvent_ActivityGift, Event.DotEvent_KaifuTime],
  // Compared with false on purpose: without a pack for today the value is undefined and the dot
  // stays off, where a plain negation would light it.
  test: () => giftOfToday(activityId)?.isBought === false,
}));
