/*
 * Badge rules for the happy activity: one for its icon in town and two for rewards waiting on its
 * pages. They share one function id but tell in two ways whether the activity runs: the first two
 * ask HappyActivityUtil, the last passes its activity id in act.
 */
import { HappyActivityUtil } from '../../activity/wonderful/happy/HappyActivityUtil';
import { happyRecharge, happyUp } from '../../activity/wonderful/happy/happyLines';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import {
  DotEvent_ActivityGift,
  DotEvent_ActivityStateChange,
  DotEvent_AuxUpgrade,
  DotEvent_KaifuTime,
  DotEvent_RechargeRmb,
} from '../../ids/dotEvents';
import { Func_HappyActivity } from '../../ids/functions';

/** Lit until the player taps the icon in town. */
export const Dot_mainTownUI_happyActivityBtnClick = rule(
  () => ({ func: Func_HappyActivity, events: [DotEvent_KaifuTime], test: HappyActivityUtil.checkHappyActivityOpen }),
  Badge.HappyFirstVisit,
);
export const Dot_happyActivityUI_subTotalRechargeUI_draw = rule(
  () => ({
    func: Func_HappyActivity,
    events: [DotEvent_RechargeRmb, DotEvent_ActivityStateChange, DotEvent_KaifuTime, DotEvent_ActivityGift], // the second comes with the amount
    // The opening check comes first, so the recharge line is not evaluated while the activity is
    // closed.
    test: () => HappyActivityUtil.checkHappyActivityOpen() && anyReady(happyRecharge),
  }),
  Badge.HappyTotalRechargeDraw,
);
/**
 * The same id picks both the act and the goal line, so the two cannot come to differ. No fixed
 * badge is given here, unlike in the two rules above.
 */
export const Dot_happyActivityUI_subHappyUpUI_draw = rule((activityId: number) => ({
  func: Func_HappyActivity,
  act: [activityId, 'kaifu'] as const,
  events: [DotEvent_AuxUpgrade, DotEvent_KaifuTime, DotEvent_ActivityGift],
  test: () => anyReady(happyUp(activityId)),
}));
