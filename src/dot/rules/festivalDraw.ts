/*
 * Lights the dots of the festival draws: fireworks, box gifts, active treasure and recharge
 * treasure. Some tests look for a claimable line, others for draws that are left, and fireworks
 * accept either. Apart from fireworks, the rules are made per activity from the id they are given.
 */
import { FestivalActiveTreasureMgr } from '../../activity/base/draw/FestivalActiveTreasureMgr';
import { boxRecharges } from '../../activity/festival/draw/boxRecharges';
import { FireworksGiftMgr } from '../../activity/festival/draw/FireworksGiftMgr';
import { fireworksGifts } from '../../activity/festival/draw/fireworksGifts';
import { FireworksGiftUtil } from '../../activity/festival/draw/FireworksGiftUtil';
import { TotalRechargeTreasureMgr } from '../../activity/festival/draw/TotalRechargeTreasureMgr';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_FestivalNationalActiveTreasure } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_FestivalActivity, Func_FireworksGift, Func_WonderfulActivity } from '../../ids/functions';

export const Dot_FireworksGift_draw = rule(
  () => ({
    func: Func_FireworksGift,
    events: [Dot.DotEvent_Fireworks, Dot.DotEvent_ActRechargeConsume, Dot.DotEvent_ActivityOpenChange],
    // The opening check governs both halves. While it holds, one shot left lights the dot even if
    // no gift is ready, and a ready gift does so with 0 shots left.
    test: () => FireworksGiftUtil.checkFireworksOpen() && (anyReady(fireworksGifts) || FireworksGiftMgr.ins().getLeftFireTimes() > 0),
  }),
  Badge.FireworksGiftDraw,
);
/** A payment waits for its keys. */
export const Dot_festivalActivityUI_subFestivalBoxGreatGiftUI_draw = rule((activity: number, func: number): Rule => ({
  func,
  act: activity,
  events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_ActivityOpenChange, Dot.DotEvent_ActivityStateChange, Dot.DotEvent_HolidayBoxGift],
  // The lines are built for the given activity, so a payment in one does not light the dot of
  // another.
  test: () => anyReady(boxRecharges(activity)),
}));
/** Draws in hand. */
export const Dot_festivalUI_subActiveTreasure_treasure = rule((activity: number): Rule => ({
  func: activity === Activity_FestivalNationalActiveTreasure ? Func_FestivalActivity : Func_WonderfulActivity,
  act: activity,
  events: [Dot.DotEvent_KaixueActiveLottry, Dot.DotEvent_OnlineGiftTime, Dot.DotEvent_ActivityCalendarInfo],
  // The count is kept per activity: 1 left is lit, 0 is dark.
  test: () => FestivalActiveTreasureMgr.ins().getLeftCount(activity) > 0,
}));
export const Dot_festivalUI_subTotalRechargeTreasure_draw = rule((activity: number, func: number): Rule => ({
  func,
  act: activity,
  events: [Dot.DotEvent_festivalUI_subTotalRechargeTreasure_draw],
  // Unlike the active treasure, this count is asked without an activity id, so rows for different
  // activities would read the same number.
  test: () => TotalRechargeTreasureMgr.ins().getCount() > 0,
}));
