/*
 * Lights two dots of the egg activities, one for goals and one for recharges, as soon as a line of
 * the matching list is ready to claim. The two rules belong to different activities and share no
 * events, so neither refreshes the other.
 */
import { eggGoals, eggRecharges } from '../../activity/misc/egg/eggLines';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_KaifuCDLR_1154, Activity_KaifuCDLRRecharge } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';

export const Dot_CDLR_canGetAward = rule(
  () => ({
    act: [Activity_KaifuCDLR_1154, 'kaifu'],
    events: [Event.DotEvent_CDLRInfos, Event.DotEvent_KaifuSetGift, Event.DotEvent_ActivityStateChange],
    test: () => anyReady(eggGoals),
  }),
  Badge.CDLRDraw,
);
export const Dot_CDLR_canGetAward2 = rule(
  () => ({
    act: [Activity_KaifuCDLRRecharge, 'kaifu'],
    events: [Event.DotEvent_CDLR_canGetAward2],
    test: () => anyReady(eggRecharges),
  }),
  Badge.CDLRRechargeDraw,
);
