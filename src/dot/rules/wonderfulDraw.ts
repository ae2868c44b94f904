/*
 * Holds the dots of the draw activities: the treasure hunt, the lucky card and the luxury gift.
 * The hunt and the gift each have two rules, one for rewards to claim and one for draws or dice
 * left to use, so the two dots can light independently. Reward tests go through anyReady, and the
 * others compare a count with zero.
 */
import { diceLeft, huntRewards } from '../../activity/wonderful/draw/diceHunt';
import { LuckyCardMgr } from '../../activity/wonderful/draw/LuckyCardMgr';
import { luxuryDraws, luxuryRewards } from '../../activity/wonderful/draw/luxuryGift';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

export const Dot_wonderfulActivityUI_subConsumeTreasureUI_draw = rule(
  () => ({
    func: Func.Func_ConsumeTreasure,
    act: Activity.Activity_WonderfulConsumeTreasure,
    events: [Event.DotEvent_CsmTreasureHuntRoll, Event.DotEvent_WonderfulActivityB, Event.DotEvent_ActivityOpenChange],
    test: () => anyReady(huntRewards),
  }),
  Badge.ConsumeTreasureDraw,
);
export const Dot_wonderfulActivityUI_subConsumeTreasureUI_dice = rule(
  () => ({
    func: Func.Func_ConsumeTreasure,
    act: Activity.Activity_WonderfulConsumeTreasure,
    events: [Event.DotEvent_WonderfulActivityA, Event.DotEvent_CsmTreasureHuntRoll, Event.DotEvent_ActivityOpenChange],
    // Dice left to throw light this dot even when the hunt has no reward to claim.
    test: () => diceLeft() > 0,
  }),
  Badge.ConsumeTreasureDice,
);

interface Place {
  funcId: number;
  activityId: number;
}
/**
 * Both ids come from one object, and the default applies only when no object is passed at all.
 */
export const Dot_wonderfulActivityUI_subLuckyCardUI_draw = rule(
  ({ funcId, activityId }: Place = { funcId: Func.Func_WonderfulActivity, activityId: Activity.Activity_WonderfulLuckyCard }) => ({
    func: funcId,
    act: activityId,
    events: [
      Event.DotEvent_ActRechargeConsume,
      Event.DotEvent_ActivityOpenChange,
      Event.DotEvent_wonderfulActivityUI_subLuckyCardUI_draw,
      Event.DotEvent_ActivityStateChange,
    ],
    test: () => LuckyCardMgr.ins().getLeftCount() > 0,
  }),
);

/**
 * Common body of the two luxury gift rules, which differ only in their first event and their test.
 */
const luxuryGift = (funcId: number, activityId: number, event: number, test: (activityId: number) => boolean): Rule => {
  // The || operator replaces 0 as well as undefined, so a row can pass 0 for the default activity.
  // The id settled here goes to both act and the test; using the raw parameter in one of them
  // would make them disagree.
  const id = activityId || Activity.Activity_WonderfulRechargeLuxuryGift;
  return {
    func: funcId || Func.Func_WonderfulActivity,
    act: [id, 'kaifu'],
    events: [event, Event.DotEvent_RechargeLuxuryGift],
    test: () => test(id),
  };
};
export const Dot_wonderfulActivityUI_subRechargeLuxuryGiftUI_draw = rule((funcId: number, activityId: number) =>
  luxuryGift(funcId, activityId, Event.DotEvent_ActivityStateChange, (id) => anyReady(luxuryRewards(id))),
);
/**
 * Counts draws instead of claimable rewards, and listens for the treasure award instead of the
 * activity state.
 */
export const Dot_wonderfulActivityUI_subRechargeLuxuryGiftUI_treasure = rule((funcId: number, activityId: number) =>
  luxuryGift(funcId, activityId, Event.DotEvent_TreasureAward, (id) => luxuryDraws(id) > 0),
);
