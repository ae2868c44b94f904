import { SN } from '../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { NetMsg_XJDZ_XingxiuGetGift } from '../../ids/netMessages';
import { XingjunDazhenCfg } from './XingjunDazhenCfg';
import { XingjunDazhenMgr } from './XingjunDazhenMgr';

/** Rewards for each stage of the star lords that is reached for the first time. */
export const firstPasses: GoalLine = {
  ids: () => XingjunDazhenCfg.ins().getFirstGuanqiaIds(),
  state: (stage) => goal(XingjunDazhenMgr.ins().getMaxGuanqiaId(), stage, XingjunDazhenMgr.ins().isInGift(stage)),
  reward: (stage) => XingjunDazhenCfg.ins().getFirstReward(stage),
  text: (stage) => SN.GS('xingjundazhen_reward_desc').replace('NUM', String(stage)),
  claim: (stage) => claimBy(NetMsg_XJDZ_XingxiuGetGift, { cfgId: stage }),
  weights: { taken: 100_000 },
};
