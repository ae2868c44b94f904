/*
 * Lights the dot of the cross-server FC rank activity while one of the fcGrowth goals is ready to
 * claim, tied to that activity's function, act and events.
 */
import { fcGrowth } from '../../activity/wonderful/rank/fcGrowth';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_WonderfulCrossServerFcRank } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityOpenChange, DotEvent_WonderfulActivityA, DotEvent_WonderfulActivityB } from '../../ids/dotEvents';
import { Func_CrossServerFcRank } from '../../ids/functions';

export const Dot_wonderfulActivityUI_subCrossServerFcRankUI_draw = rule(
  () => ({
    func: Func_CrossServerFcRank,
    act: Activity_WonderfulCrossServerFcRank,
    events: [DotEvent_WonderfulActivityA, DotEvent_WonderfulActivityB, DotEvent_ActivityOpenChange],
    // fcGrowth is passed as it stands, with no activity id, because this rule serves one fixed
    // activity.
    test: () => anyReady(fcGrowth),
  }),
  Badge.CrossServerFcRankDraw,
);
