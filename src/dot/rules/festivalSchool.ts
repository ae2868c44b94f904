/*
 * Lights the dot for continued recharges and lists the rows of its wonderful activity panel. The
 * rule takes the activity from its row, so the same test can serve other panels.
 */
import { SchoolOpenContinueRechargeCfg } from '../../activity/festival/school/SchoolOpenContinueRechargeCfg';
import { SchoolOpenContinueRechargeMgr } from '../../activity/festival/school/SchoolOpenContinueRechargeMgr';
import { dot, visit } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Activity_WonderfulSchoolOpenContinueRecharge } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_FestivalActivity, Func_WonderfulActivity } from '../../ids/functions';

export const Dot_festivalUI_subSchoolOpenContinueRecharge_draw = rule((activityId: number) => ({
  func: Func_FestivalActivity,
  act: activityId,
  events: [Event.DotEvent_RechargeRmb, Event.DotEvent_ActivityStateChange, Event.DotEvent_KaixueContinueRecharge],
  // All reward ids of the activity are handed over at once, and the manager answers for the whole
  // set.
  test: () => SchoolOpenContinueRechargeMgr.ins().isCanDraw(SchoolOpenContinueRechargeCfg.ins().getAllIds(activityId)),
}));
/**
 * The row names the rule by string and passes the activity id as its argument. The second row is a
 * visit dot with a badge of its own, apart from the reward.
 */
export const reg_wonderfulActivityUI_subSchoolOpenContinueRech = [
  dot('Dot_festivalUI_subSchoolOpenContinueRecharge_draw', Badge.SchoolOpenContinueRechargeDraw, Activity_WonderfulSchoolOpenContinueRecharge),
  visit(Badge.WonderfulSchoolOpenContinueRechargeVisit, Func_WonderfulActivity, Activity_WonderfulSchoolOpenContinueRecharge, false),
];
