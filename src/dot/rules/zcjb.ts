import { LimitActivityMgr } from '../../activity/base/LimitActivityMgr';
import { ZcjbActivityMgr } from '../../activity/misc/zcjb/ZcjbActivityMgr';
import { ZcjbUtil } from '../../activity/misc/zcjb/ZcjbUtil';
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Activity_BgZcjbActivity, Activity_KaifuZcjbActivity, Activity_LimitZcjbActivity } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityGift, DotEvent_ActivityOpenChange, DotEvent_ZcjbInfo } from '../../ids/dotEvents';
import { Func_Zcjb } from '../../ids/functions';

const hasDraws = (activityId: number): boolean => ZcjbActivityMgr.ins().getIds(activityId).length > 0;

/** The limited activity has a badge of its own; the others share one. */
export const Dot_zcjbUI_draw = rule((activityId: number) => ({
  func: Func_Zcjb,
  events: [DotEvent_ActivityGift, DotEvent_ActivityOpenChange, DotEvent_ZcjbInfo],
  test() {
    if (activityId === Activity_LimitZcjbActivity) return LimitActivityMgr.ins().isActivityOpen(activityId) && hasDraws(activityId);
    return ZcjbUtil.checkZcjbOpen() && (hasDraws(Activity_KaifuZcjbActivity) || hasDraws(Activity_BgZcjbActivity));
  },
}));
export const reg_zcjbUI = [
  dot('Dot_zcjbUI_draw', Badge.ZcjbDraw, Activity_KaifuZcjbActivity),
  dot('Dot_zcjbUI_draw', Badge.ZcjbEntry, Activity_LimitZcjbActivity),
];
