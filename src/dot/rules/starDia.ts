/*
 * Lights the draw dot of the star diagram activity when a reward can be taken or something can be
 * lit. The second question is asked only if the first says no.
 */
import { StarDiaMgr } from '../../activity/misc/starDia/StarDiaMgr';
import { rule } from '../../app/dot/rule';
import { Activity_TreasureStarDia } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityOpenChange, DotEvent_Xingtubaozang } from '../../ids/dotEvents';
import { Func_StarDia } from '../../ids/functions';

export const Dot_StarDia_Draw = rule(
  () => ({
    func: Func_StarDia,
    act: [Activity_TreasureStarDia, 'listed'],
    events: [DotEvent_ActivityOpenChange, DotEvent_Xingtubaozang],
    test: () => StarDiaMgr.ins().canGetReward() || StarDiaMgr.ins().canLight(),
  }),
  Badge.StarDiaDraw,
);
