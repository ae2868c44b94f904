/*
 * Describes the ascending targets as a `GoalLine`: progress, reward, text, claim request and place
 * in the list. Progress is worked out anew at each call, and whether a reward was taken comes from
 * `KaifuActivityMgr`.
 */
import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../../../common/uiColors';
import { Activity_KaifuFlyTarget } from '../../../ids/activities';
import { NetMsg_KAIFUACTIVITY_KaifuActivityGet } from '../../../ids/netMessages';
import { FlyTargetCfg } from './FlyTargetCfg';
import { FlyUtil } from './FlyUtil';

const progressOf = (id: number): number => FlyUtil.getFinishNumByTaskType(FlyTargetCfg.ins().getTaskType(id));

/** Each target has a reward, taken once. */
export const flyTargets: GoalLine = {
  ids: () => FlyTargetCfg.ins().getIds(),
  state: (id) => goal(progressOf(id), FlyTargetCfg.ins().getCondition(id), KaifuActivityMgr.ins().isInFlyTargetGift(id)),
  reward: (id) => FlyTargetCfg.ins().getReward(id),
  text: (id) => {
    const have = progressOf(id);
    const need = FlyTargetCfg.ins().getCondition(id) ?? 0;
    return `${FlyTargetCfg.ins().getDesc(id)}<font color=#${have >= need ? GREEN_COLOR1_STR : RED_COLOR1_STR}>(${have}/${need} )</font>`;
  },
  claim: (id) => claimBy(NetMsg_KAIFUACTIVITY_KaifuActivityGet, { activityId: Activity_KaifuFlyTarget, cfgId: id }),
  // The order column outweighs the id as long as ids stay below 1000: order 2 and id 5 give 2005.
  // The weight for taken targets is far larger, so they sink below the open ones.
  place: (id) => id + 1000 * FlyTargetCfg.ins().getOrder(id),
  weights: { taken: 100_000 },
};
