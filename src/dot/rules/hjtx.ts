/*
 * One badge rule that lights when anyReady finds something to take in layerRewards. It names both
 * a function and a 'kaifu' activity, and lists four events that belong to this activity.
 */
import { layerRewards } from '../../activity/misc/hjtx/layerRewards';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_KaifuHJTX } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_HJTX } from '../../ids/functions';

export const Dot_HJTX_loopAward = rule(
  () => ({
    func: Func_HJTX,
    act: [Activity_KaifuHJTX, 'kaifu'],
    events: [Event.DotEvent_HJTXThrow, Event.DotEvent_HJTX_loopAward, Event.DotEvent_HJTXReward, Event.DotEvent_HJTXInfos],
    test: () => anyReady(layerRewards),
  }),
  Badge.HJTXLoops,
);
