/*
 * Badge rules for three separate activities: the coming god pet, the intimacy target and the
 * perfect partner. The first two look for something ready in goal lines, while the last asks its
 * manager about conditions and reward. Only the partner rule gets its row here.
 */
import { GodPetComingUtil } from '../../activity/kaifu/single/GodPetComingUtil';
import { godPetOfList, godPetOfOpening } from '../../activity/kaifu/single/godPetLines';
import { intimacyTarget } from '../../activity/kaifu/single/intimacyTarget';
import { PerfectPartnerMgr } from '../../activity/kaifu/single/PerfectPartnerMgr';
import { dot } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_KaifuIntimacyTarget, Activity_KaifuPerfectPartner } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_GodPetComing, Func_IntimacyTarget, Func_KaifuActivity } from '../../ids/functions';

/** Whichever of its two activities runs, both lists count. */
export const Dot_godPetComingUI_draw = rule(
  (): Rule => ({
    func: Func_GodPetComing,
    events: [Dot.DotEvent_ActivityGift, Dot.DotEvent_ActivityOpenChange, Dot.DotEvent_ActivityStateChange, Dot.DotEvent_godPetComingUI_draw],
    // The opening check stands in for an act, which this rule does not name. The brackets matter:
    // without them && would bind first, and a ready second list would light the badge even while
    // the activity is closed.
    test: () => GodPetComingUtil.checkGodPetComingOpen() && (anyReady(godPetOfOpening) || anyReady(godPetOfList)),
  }),
  Badge.GodPetComingDraw,
);

/**
 * Tied to one activity through act, so the test itself has no opening check.
 */
export const Dot_IntimacyTargetUI_draw = rule(
  (): Rule => ({
    func: Func_IntimacyTarget,
    act: [Activity_KaifuIntimacyTarget, 'kaifu'],
    events: [Dot.DotEvent_PartnerIntimacyTarget, Dot.DotEvent_IntimacyUp, Dot.DotEvent_ActivityGift, Dot.DotEvent_KaifuTime],
    test: () => anyReady(intimacyTarget),
  }),
  Badge.IntimacyTargetDraw,
);

export const Dot_kaifuActivityUI_subPerfectPartnerUI_draw = rule(
  (): Rule => ({
    func: Func_KaifuActivity,
    act: [Activity_KaifuPerfectPartner, 'kaifu'],
    events: [Dot.DotEvent_ActivityGift],
    // Both halves are needed: the first keeps the badge dark until every condition is met, the
    // second puts it out once the reward has been received.
    test: () => PerfectPartnerMgr.ins().isAllConsCompleted() && !PerfectPartnerMgr.ins().isRewardReceived(),
  }),
  Badge.PerfectPartnerDraw,
);
export const reg_kaifuActivityUI_subPerfectPartnerUI = [dot('Dot_kaifuActivityUI_subPerfectPartnerUI_draw')];
