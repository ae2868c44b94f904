import { SchoolOpenContinueRechargeCfg } from '../../activity/festival/school/SchoolOpenContinueRechargeCfg';
import { SchoolOpenContinueRechargeMgr } from '../../activity/festival/school/SchoolOpenContinueRechargeMgr';
import { rule } from '../../app/dot/rule';
import * as Event from '../../ids/dotEvents';
import { Func_FestivalActivity } from '../../ids/functions';

export const Dot_festivalUI_subSchoolOpenContinueRecharge_draw = rule((activityId: number) => ({
  func: Func_FestivalActivity,
  act: activityId,
  events: [Event.DotEvent_RechargeRmb, Event.DotEvent_ActivityStateChange, Event.DotEvent_KaixueContinueRecharge],
  test: () => SchoolOpenContinueRechargeMgr.ins().isCanDraw(SchoolOpenContinueRechargeCfg.ins().getAllIds(activityId)),
}));
