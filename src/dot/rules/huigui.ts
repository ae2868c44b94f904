/*
 * Badge rules for the pages of the huigui hub, all built by claims, which ties one or more goal
 * lines to an activity under a common function. Each page adds one event of its own to the three
 * general ones.
 */
import { huiguiLogin, huiguiRecharge, huiguiScores, huiguiTasks, returnInvestment } from '../../activity/hefu/huigui/huiguiLines';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Activity_HuiguiFestivalRecharge, Activity_HuiguiNationalDouble } from '../../ids/activities';
import { Func_Huigui } from '../../ids/functions';

const claims = (activityId: number, event: number, ...lines: GoalLine[]): Rule => ({
  func: Func_Huigui,
  act: [activityId, 'kaifu'],
  events: [Event.DotEvent_ActivityStateChange, Event.DotEvent_ActivityOpenChange, Event.DotEvent_KaifuTime, event],
  // One ready line among those passed is enough; with no lines the answer is false.
  test: () => lines.some(anyReady),
});

export const Dot_huiguiActivityUI_subHuiguiLoginReward_draw = rule((activityId: number) =>
  claims(activityId, Event.DotEvent_HuiguiTotalLogin, huiguiLogin),
);
/**
 * A missing id, and also 0, falls back to the festival recharge activity, so the rule works
 * without an argument.
 */
export const Dot_huiguiActivityUI_subFestivalRechargeUI_draw = rule((activityId?: number) =>
  claims(activityId || Activity_HuiguiFestivalRecharge, Event.DotEvent_GenerateTotalRecharge, huiguiRecharge),
);
export const Dot_huiguiActivityUI_subReturnInvestmentUI_draw = rule((activityId: number) =>
  claims(activityId, Event.DotEvent_HuiguiInvestment, returnInvestment),
);
/**
 * Two lines share this badge, so it stays lit until neither the tasks nor the scores have anything
 * ready.
 */
export const DT_huiguiActivityUI_subHuiguiActiveTaskUI_draw = rule(
  () => claims(Activity_HuiguiNationalDouble, Event.DotEvent_HuiguiKuanghuan, huiguiTasks, huiguiScores),
  Badge.HuiguiCarnivalDraw,
);
