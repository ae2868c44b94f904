/*
 * Lights the fishing recharge dot while a recharge reward is ready.
 */
import { FishMgr } from '../../activity/misc/fishing/FishMgr';
import { fishRecharge } from '../../activity/misc/fishing/fishRecharge';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_FishRecharge } from '../../ids/functions';

export const Dot_fishRechUI_fishRech_draw = rule(
  () => ({
    func: Func_FishRecharge,
    events: [Event.DotEvent_ActivityOpenChange, Event.DotEvent_RechargeRmb, Event.DotEvent_ActivityStateChange, Event.DotEvent_FishingActivityInfo],
    // The rule names no `act`, so the test asks for the open activity itself, before it looks at
    // the rewards.
    test: () => FishMgr.ins().isActivityOpen() && anyReady(fishRecharge),
  }),
  Badge.FishingRecharge,
);
