/*
 * Badge rules for the refining pot, built by one helper that binds the activity id and finds its
 * plan. Each rule supplies only its own condition: the final reward, rewards waiting in the bag,
 * targets reached, or enough tickets.
 */
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { HefuLianyaoCfg } from '../../activity/hefu/draw/HefuLianyaoCfg';
import { HefuLianyaoMgr } from '../../activity/hefu/draw/HefuLianyaoMgr';
import { type Rule, rule } from '../../app/dot/rule';
import { BagMgr } from '../../common/item/BagMgr';
import { DotEvent_ActivityOpenChange, DotEvent_HefuLianyao, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_HefuActivity } from '../../ids/functions';

const mgr = (): HefuLianyaoMgr => HefuLianyaoMgr.ins();
const cfg = (): HefuLianyaoCfg => HefuLianyaoCfg.ins();
/** Of the refining pot, in whichever hub its activity stands. */
const ofPot = (test: (activityId: number, plan: number) => boolean, more: Partial<Rule> = {}) =>
  rule((activityId: number): Rule => ({
    func: Func_HefuActivity,
    act: activityId,
    events: [DotEvent_PlayerUpgrade, DotEvent_ActivityOpenChange, DotEvent_HefuLianyao],
    // The plan is read at each test and not when the rule is built, so a change of plan counts
    // from the next test on.
    test: () => test(activityId, ActivityMgr.ins().getActivityPlanId(activityId)),
    ...more,
  }));

export const Dot_hefuActivityUI_hefuLianyaoFinalRewardUI_draw = ofPot((activityId, plan) =>
  mgr().canDrawBigReward(cfg().getFinalRewardId(plan, activityId)),
);
export const Dot_hefuActivityUI_hefuLianyaoMyRewardUI_draw = ofPot(() => mgr().getBagInfos().length > 0);
/**
 * The method is handed to some without its manager, so it must not rely on being called through
 * it.
 */
export const Dot_hefuActivityUI_subHefuLianyaoUI_targetReward_draw = ofPot((activityId, plan) =>
  cfg().getTargetRewardIds(plan, activityId).some(mgr().canDrawGoalReward),
);
/** Tickets pay for the smallest draw. */
export const Dot_hefuActivityUI_subHefuLianyaoUI_lianyao = ofPot(
  () => {
    // The first id is taken as the smallest, so the list has to ascend: with 1, 10 and 50, one
    // ticket is enough. An empty list gives Infinity, which no count reaches, and the dot stays
    // dark.
    const [fewest = Infinity] = cfg().getLianyaoCountIds();
    return BagMgr.ins().getItemCountByItemId(cfg().getLianyaoItemId()) >= fewest;
  },
  { items: () => [cfg().getLianyaoItemId()] },
);
