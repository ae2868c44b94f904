/*
 * Decides two badges of one opening activity: a star box that can be drawn, and a lottery target
 * whose reward is ready. Both ask checkOpen first and name the same activity, but they listen to
 * different events.
 */
import { QiXingLZUtil } from '../../activity/misc/qixing/QiXingLZUtil';
import { starTargets } from '../../activity/misc/qixing/starTargets';
import { SubQiXingLZMgr } from '../../activity/misc/qixing/SubQiXingLZMgr';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_KaifuQiXingLZ_1177 } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';

/**
 * Boxes are asked for by star count, which starts at 1, while the array index starts at 0: a
 * STARCNT of 3 would ask for 1, 2 and 3.
 */
const hasReadyBox = (): boolean =>
  Array.from({ length: SubQiXingLZMgr.STARCNT }, (_, i) => i + 1).some((count) => SubQiXingLZMgr.ins().isCanDrawStarReward(count));

export const Dot_QiXingLZUI_SubQiXingLZUI_draw = rule(
  () => ({
    act: [Activity_KaifuQiXingLZ_1177, 'kaifu'],
    events: [Event.DotEvent_QiXingLZStarAnim, Event.DotEvent_QiXingLZUI_SubQiXingLZUI_draw, Event.DotEvent_QiXingLZ],
    test: () => QiXingLZUtil.checkOpen() && hasReadyBox(),
  }),
  Badge.QiXingLZDraw,
);
export const Dot_QiXingLZUI_SubQiXingLZUI_lotteryRewardUI_draw = rule(
  () => ({
    act: [Activity_KaifuQiXingLZ_1177, 'kaifu'],
    events: [Event.DotEvent_ActivityStateChange, Event.DotEvent_QiXingLZ],
    test: () => QiXingLZUtil.checkOpen() && anyReady(starTargets(Activity_KaifuQiXingLZ_1177)),
  }),
  Badge.QiXingLZTargetDraw,
);
