/*
 * Lights a badge for each of three relic areas whose box can be opened. Every row passes its index
 * to the same rule, which looks the area up in the plan of the current activity.
 */
import { RelicExplorCfg } from '../../activity/misc/relic/RelicExplorCfg';
import { RelicExplorMgr } from '../../activity/misc/relic/RelicExplorMgr';
import { RelicExplorUtil } from '../../activity/misc/relic/RelicExplorUtil';
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityOpenChange, DotEvent_RelicsGuanqiaInfo } from '../../ids/dotEvents';
import { Func_RelicExplor } from '../../ids/functions';

/** Of an area, counted from 0. */
export const Dot_relicexplor_box_draw = rule((index: number) => ({
  func: Func_RelicExplor,
  events: [DotEvent_RelicsGuanqiaInfo, DotEvent_ActivityOpenChange],
  test() {
    if (!RelicExplorUtil.checkOpen()) return false;
    const area = RelicExplorCfg.ins().getAllIds(RelicExplorUtil.getPlanId(RelicExplorUtil.getActivityId()))[index];
    // A plan with fewer areas than rows gives undefined here, and the badge stays dark.
    return area !== undefined && RelicExplorMgr.ins().canOpenBox(area);
  },
}));
/**
 * Index 0, 1 or 2 is added to the first badge id, so the three ids must follow each other.
 */
export const reg_relicExplorUI = [0, 1, 2].map((index) => dot('Dot_relicexplor_box_draw', Badge.FirstRelicBox + index, index));
