import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { rule } from '../../app/dot/rule';
import { DotEvent_ActivityOpenChange, DotEvent_KaifuTime, DotEvent_PlayerUpgrade, DotEvent_RechargeRmb } from '../../ids/dotEvents';
import { Func_OneGoldGift } from '../../ids/functions';
import { OneGoldGiftMgr } from '../../shop/gift/OneGoldGiftMgr';

const isListedOpen = (activityId: number): boolean => ActivityListUtil.checkActivityOpen(activityId);

/** Lit while one of two activities runs; 0 for the second one counts as running, a negative one as none. */
export const Dot_ActOpen = rule((funcId: number, activityId: number, otherActivityId: number = -1) => ({
  func: funcId,
  events: [DotEvent_ActivityOpenChange],
  test: () => isListedOpen(activityId) || otherActivityId === 0 || (otherActivityId > 0 && isListedOpen(otherActivityId)),
}));

/** Lit until its place is visited, which closes it. A negative activity is none. */
export const Dot_login_base = rule((funcId: number, activityId: number = -1, isKaifuActivity: boolean = true) => ({
  func: funcId,
  act: activityId < 0 ? undefined : isKaifuActivity ? [activityId, 'kaifu'] : activityId,
  events: [DotEvent_PlayerUpgrade, DotEvent_RechargeRmb, DotEvent_KaifuTime],
  test: () => funcId !== Func_OneGoldGift || OneGoldGiftMgr.ins().isOpen(),
}));
