/*
 * Makes the dots of two festival consume activities, the plain and the continuous one. Activity
 * and function come from the row, so one rule can serve several activities, and the goal line is
 * fetched for that activity on every test.
 */
import { festivalConsume, festivalContinueConsume } from '../../activity/festival/consume/consumeLines';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import * as Event from '../../ids/dotEvents';

/**
 * Both rules spread this list after their own events.
 */
const changes = [Event.DotEvent_ActivityOpenChange, Event.DotEvent_ActivityStateChange];

export const Dot_festivalActivityUI_subFestivalConsumeUI_draw = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_festivalActivityUI_subFestivalConsumeUI_draw, ...changes],
  test: () => anyReady(festivalConsume(activityId)),
}));
export const Dot_festivalContinueConsume_draw = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_ActRechargeConsume, Event.DotEvent_ContinuousConsume, ...changes],
  test: () => anyReady(festivalContinueConsume(activityId)),
}));
