/*
 * Decides the dots of the festival recharges: total, continuous, single and threefold. Three of
 * the rules ask a goal line whether something is ready, while the threefold one stays lit until
 * its recharge is made. Where an activity id is passed in, one rule serves several activities.
 */
import { FestivalThreeTimesMgr } from '../../activity/festival/recharge/FestivalThreeTimesMgr';
import { festivalSingleRecharge, festivalStreak } from '../../activity/festival/recharge/rechargeLines';
import { totalRecharges } from '../../activity/festival/recharge/totalRecharges';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_FestivalActivity, Func_WonderfulActivity } from '../../ids/functions';

/**
 * One rule covers both panels: the festival's own recharge hangs on the festival function, any
 * other id on the wonderful one.
 */
export const Dot_festivalActivityUI_subFestivalRechargeUI_draw = rule((activityId: number) => ({
  func: activityId === Activity.Activity_FestivalRecharge ? Func_FestivalActivity : Func_WonderfulActivity,
  act: activityId,
  events: [Event.DotEvent_festivalActivityUI_subFestivalRechargeUI_draw, Event.DotEvent_ActivityOpenChange, Event.DotEvent_ActivityStateChange],
  // The id must have an entry in `totalRecharges`. The exclamation mark only quiets the compiler,
  // so an unknown id would throw when the test runs.
  test: () => anyReady(totalRecharges[activityId]!.line),
}));
export const Dot_festivalActivityUI_subFestivalContinRchgUI_draw = rule(
  () => ({
    func: Func_FestivalActivity,
    act: Activity.Activity_FestivalContinuousRecharge,
    events: [Event.DotEvent_ActivityStateChange, Event.DotEvent_festivalActivityUI_subFestivalContinRchgUI_draw],
    test: () => anyReady(festivalStreak),
  }),
  Badge.FestivalContinuousRechargeDraw,
);
export const Dot_festivalActivityUI_subFestivalSingleRchgUI_draw = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_ActivityStateChange, Event.DotEvent_RechargeRmb],
  // The line is asked for by activity on each test, so the rule keeps no copy that could grow old.
  test: () => anyReady(festivalSingleRecharge(activityId)),
}));
/** Until the one recharge that brings three times its gold. */
export const Dot_festivalUI_subSchoolOpenThreeTimesRech_login = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_RechargeRmb],
  // The negation makes this dot an offer and not a reward: it is lit from the start and goes out
  // with the recharge.
  test: () => !FestivalThreeTimesMgr.ins().isThreeRech(),
}));
