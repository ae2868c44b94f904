import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { rule } from '../../app/dot/rule';
import { DotEvent_ActivityOpenChange, DotEvent_KaifuTime, DotEvent_PlayerUpgrade, DotEvent_RechargeRmb } from '../../ids/dotEvents';
import { Func_OneGoldGift } from '../../ids/functions';
import { OneGoldGiftMgr } from '../../shop/OneGoldGiftMgr';

/** Lit while one of two activities runs; 0 for the second one counts as running, a negative one as none. */
export const Dot_ActOpen = rule((func: number, act: number, other: number = -1) => ({
  func,
  events: [DotEvent_ActivityOpenChange],
  test: () => ActivityListUtil.checkActivityOpen(act) || other === 0 || (other > 0 && ActivityListUtil.checkActivityOpen(other)),
}));

/** Lit until its place is visited, which closes it. */
export const Dot_login_base = rule((func: number, act: number = -1, byKaifu: boolean = true) => ({
  func,
  act: act < 0 ? undefined : byKaifu ? [act, 'kaifu'] : act,
  events: [DotEvent_PlayerUpgrade, DotEvent_RechargeRmb, DotEvent_KaifuTime],
  test: () => func !== Func_OneGoldGift || OneGoldGiftMgr.ins().isOpen(),
}));
