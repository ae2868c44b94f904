/*
 * Lights the festival login dot while a login day is ready to claim. The rule is tied to one fixed
 * activity, and its events cover the login data as well as the opening and the state of
 * activities.
 */
import { loginDays } from '../../activity/festival/login/loginDays';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_FestivalLogin } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityOpenChange, DotEvent_ActivityStateChange, DotEvent_festivalActivityUI_subFestivalLoginUI_draw } from '../../ids/dotEvents';
import { Func_FestivalActivity } from '../../ids/functions';

export const Dot_festivalActivityUI_subFestivalLoginUI_draw = rule(
  () => ({
    func: Func_FestivalActivity,
    act: Activity_FestivalLogin,
    events: [DotEvent_festivalActivityUI_subFestivalLoginUI_draw, DotEvent_ActivityOpenChange, DotEvent_ActivityStateChange],
    test: () => anyReady(loginDays),
  }),
  Badge.FestivalLoginDraw,
);
