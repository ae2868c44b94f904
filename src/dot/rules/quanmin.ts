/*
 * Lights the draw badge of the luck activity while it is open and there is something to take: a
 * free draw, or a reward for the number of draws. Either is enough, and neither counts while it is
 * closed.
 */
import { luckCounts } from '../../activity/misc/quanmin/luckCounts';
import { QuanminLuckMgr } from '../../activity/misc/quanmin/QuanminLuckMgr';
import { QuanminLuckUtil } from '../../activity/misc/quanmin/QuanminLuckUtil';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import { DotEvent_QuanminLottery } from '../../ids/dotEvents';
import { Func_QuanminLuck } from '../../ids/functions';

export const Dot_QuanminLuckUI_Draw = rule(
  () => ({
    func: Func_QuanminLuck,
    events: [DotEvent_QuanminLottery],
    test: () => QuanminLuckUtil.checkOpen() && (QuanminLuckMgr.ins().getFreeTimes() > 0 || anyReady(luckCounts)),
  }),
  Badge.QuanminLuckDraw,
);
