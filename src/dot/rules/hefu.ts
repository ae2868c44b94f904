/*
 * Two claim rules that light when anyReady finds something in a goal line. The arena rank one
 * names a function as well as its activity, while the recharge one names its activity alone.
 */
import { totalRecharges } from '../../activity/festival/recharge/totalRecharges';
import { hefuArenaRank } from '../../activity/hefu/arenaRank';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_HefuArenaRank, Activity_HefuFestivalRecharge } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_HefuActivity } from '../../ids/functions';

export const Dot_hefuActivityUI_subHefuArenaRankUI_draw = rule(
  (): Rule => ({
    func: Func_HefuActivity,
    act: Activity_HefuArenaRank,
    events: [Dot.DotEvent_ActivityStateChange, Dot.DotEvent_hefuActivityUI_subHefuArenaRankUI_draw],
    test: () => anyReady(hefuArenaRank),
  }),
  Badge.HefuArenaRankDraw,
);
export const Dot_HF_TotalRecharge_canGetAward = rule(
  (): Rule => ({
    act: Activity_HefuFestivalRecharge,
    events: [Dot.DotEvent_KaifuTime, Dot.DotEvent_HF_TotalRecharge_canGetAward],
    // The line is looked up by the same id as in act. The ! asserts that the entry exists; without
    // one, reading its line would throw as soon as the test runs.
    test: () => anyReady(totalRecharges[Activity_HefuFestivalRecharge]!.line),
  }),
  Badge.HefuTotalRecharge,
);
