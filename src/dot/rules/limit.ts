/*
 * Defines two badge rules for limited activities. The activity id is an argument, so one rule can
 * serve several activities.
 */
import { LimitActivityMgr } from '../../activity/base/LimitActivityMgr';
import { rule } from '../../app/dot/rule';
import { DotEvent_ActivityLimitTime, DotEvent_ActivityLimitTotalRecharge, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_LimitActivity } from '../../ids/functions';

/** A reward for recharging is reached and not taken. */
export const Dot_limitActivityUI_subTotalRechargeUI_draw = rule(
  (activityId: number, _type: number) => ({
    func: Func_LimitActivity,
    act: [activityId, 'limit'],
    events: [DotEvent_PlayerUpgrade, DotEvent_ActivityLimitTime, DotEvent_ActivityLimitTotalRecharge],
    // Only the activity id matters to the test; the second argument merely supplies the badge
    // number through the function below.
    test: () => LimitActivityMgr.ins().hasRechargeRewardDraw(activityId),
  }),
  (_activityId, type) => type,
);
/** Waits for a visit to the page. */
export const Dot_limitActivityUI_login = rule((activityId: number) => ({
  func: Func_LimitActivity,
  act: [activityId, 'limit'],
  // The test adds no condition, so func and act carry the only ones stated here.
  test: () => true,
}));
