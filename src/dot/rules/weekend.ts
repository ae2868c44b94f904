/*
 * Holds two dots of the weekend activities: one for free gift packs still to be taken, one for the
 * loop awards of the monopoly. Both tests read the managers afresh when run.
 */
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { circleRewards } from '../../activity/wonderful/weekend/circleRewards';
import { WeekendGiftCfg } from '../../activity/wonderful/weekend/WeekendGiftCfg';
import { WeekendMonopolyMgr } from '../../activity/wonderful/weekend/WeekendMonopolyMgr';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_WeekendGiftReward } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_WeekendGift, Func_WeekendMonopoly } from '../../ids/functions';

/** A free pack is left. */
export const Dot_weekActivityUI_subWeekendGiftUI_draw = rule(() => ({
  func: Func_WeekendGift,
  act: Activity_WeekendGiftReward,
  events: [
    Event.DotEvent_PlayerUpgrade,
    Event.DotEvent_ActivityOpenChange,
    Event.DotEvent_ActivityStateChange,
    Event.DotEvent_WeekendGift293,
    Event.DotEvent_WeekendGift294,
  ],
  // Both conditions must hold for the same pack. A paid pack with 2 left beside a free one with 0
  // left gives no dot.
  test: () =>
    ActivityMgr.ins()
      .getGiftIds()
      .some((id) => ActivityMgr.ins().getWeekendGiftLeaveConut(id) > 0 && WeekendGiftCfg.ins().isFree(id)),
}));
export const Dot_weekendMonopoly_loopAward = rule(
  () => ({
    func: Func_WeekendMonopoly,
    events: [Event.DotEvent_WeekendMonopolyThrow, Event.DotEvent_weekendMonopoly_loopAward, Event.DotEvent_WeekendMonopolyInfos],
    // Unlike the gift rule, this one names no act, so the test itself asks whether the activity is
    // open before it looks at the rewards.
    test: () => WeekendMonopolyMgr.ins().isActivityOpen() && anyReady(circleRewards),
  }),
  Badge.WeekendMonopolyLoops,
);
