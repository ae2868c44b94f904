/*
 * Badge rules for the list pages of the hefu hub, plus the growth fund, which has a function of
 * its own. The hub rules pair an activity id with its goal line through claim, and light when
 * anyReady finds an entry to take. The growth fund goes by isFundDue instead and names no
 * activity.
 */
import * as lines from '../../activity/hefu/lists/hefuLines';
import { dot } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_HefuActivity, Func_HefuGrowthFund } from '../../ids/functions';
import { isFundDue } from '../../shop/firstRecharge/growthFund';

/** Something can be claimed; `event` tells how far the player is. */
const claim = (activityId: number, line: GoalLine, event?: number): Rule => ({
  func: Func_HefuActivity,
  act: activityId,
  events: event ? [Dot.DotEvent_ActivityStateChange, event] : [Dot.DotEvent_ActivityStateChange],
  // The activity state change is listed in either case above; an event of 0 would count as left
  // out, because the choice goes by truthiness.
  test: () => anyReady(line),
});

export const Dot_hefuActivityUI_subHefuActiveTaskUI_draw = rule(
  () => claim(Act.Activity_HefuActiveTask_7003, lines.hefuActiveTask, Dot.DotEvent_hefuActivityUI_subHefuActiveTaskUI_draw),
  Badge.HefuActiveTaskDraw,
);
export const Dot_hefuActivityUI_subHefuContinuousRechargeUI_draw = rule(
  () => claim(Act.Activity_HefuContinuousRecharge, lines.hefuContinuousRecharge, Dot.DotEvent_hefuActivityUI_subHefuContinuousRechargeUI_draw),
  Badge.HefuContinuousRechargeDraw,
);
export const Dot_hefuActivityUI_subHefuRechargeHaoliUI_draw = rule(
  () => claim(Act.Activity_HefuRechargeHaoli, lines.hefuRechargeHaoli, Dot.DotEvent_hefuActivityUI_subHefuRechargeHaoliUI_draw),
  Badge.HefuRechargeHaoliDraw,
);
export const Dot_hefuActivityUI_subHefuFightSprintUI_draw = rule(
  () => claim(Act.Activity_HefuFightSprint, lines.hefuFightSprint, Dot.DotEvent_hefuActivityUI_subHefuFightSprintUI_draw),
  Badge.HefuFightSprintDraw,
);
export const Dot_hefuActivityUI_subHefuSingleRechargeUI_draw = rule(
  () => claim(Act.Activity_HefuSingleRecharge, lines.hefuSingleRecharge, Dot.DotEvent_hefuActivityUI_subHefuSingleRechargeUI_draw),
  Badge.HefuSingleRechargeDraw,
);
/**
 * The activity id is a parameter here and also picks the goal line. The second parameter plays no
 * part in the rule itself: it is handed back as the badge type, so callers have to pass both, in
 * this order.
 */
export const Dot_hefuActivityUI_subHefuTotalLoginUI_draw = rule(
  (activityId: number, _type: number) => claim(activityId, lines.hefuLogin(activityId), Dot.DotEvent_hefuActivityUI_subHefuTotalLoginUI_draw),
  (_activityId, type) => type,
);
/**
 * No event of its own is passed, so the activity state change is the only one listed.
 */
export const Dot_hefuActivityUI_subHefuGuildFightUI_draw = rule(
  () => claim(Act.Activity_HefuGuildFight, lines.hefuGuildFight),
  Badge.HefuGuildFightDraw,
);
/**
 * The row refers to the rule by the text of its exported name, so the two have to be renamed
 * together.
 */
export const reg_hefuActivityUI_subHefuGuildFight = [dot('Dot_hefuActivityUI_subHefuGuildFightUI_draw')];

/**
 * Not built by claim, since that would fix the function of the hub and require an activity id.
 */
export const Dot_mainTownUI_hefuGrowthFundUI_draw = rule(
  () => ({
    func: Func_HefuGrowthFund,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_RechargeRmb, Dot.DotEvent_mainTownUI_hefuGrowthFundUI_draw],
    test: () => isFundDue(lines.hefuGrowthFund),
  }),
  Badge.HefuGrowthFundDraw,
);
