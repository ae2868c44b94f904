import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { NetMsg_DGTB_RewardDraw } from '../../../ids/netMessages';
import { DGTBCfg } from './DGTBCfg';
import { DGTBMgr } from './DGTBMgr';

/** Rewards for the layers that are reached: the next few, from the first that is not taken. */
export const passRewards: GoalLine = {
  ids() {
    const first = DGTBMgr.ins().getMinNotDrawRewardId();
    const count = Math.min(DGTBCfg.REWARD_CNT, DGTBCfg.ins().getRewardMaxId() - first + 1);
    return Array.from({ length: Math.max(count, 0) }, (_, i) => first + i);
  },
  state: (id) => goal(DGTBMgr.ins().getCurLayer(), DGTBCfg.ins().getPassCnt(id), DGTBMgr.ins().hasDrawReward(id)),
  reward: (id) => DGTBCfg.ins().getReward(id),
  claim: (id) => claimBy(NetMsg_DGTB_RewardDraw, { id }),
};
