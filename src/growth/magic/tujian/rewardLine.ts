/*
 * Describes the card rewards as a goal line: the config gives ids, counts and rewards, the manager
 * gives progress and what has been drawn, and a claim sends the award's id.
 */
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { NetMsg_TUJIAN_TuJianReward } from '../../../ids/netMessages';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';

/** Rewards for so many active cards. */
export const rewardLine: GoalLine = {
  ids: () => TujianCfg.ins().getTujianRewardIds(),
  // A count of 0 is handed on as undefined.
  state: (id) => goal(activeFor(id), TujianCfg.ins().getTujianRewardCount(id) || undefined, TujianMgr.ins().hasAwardDraw(id)),
  reward: (id) => TujianCfg.ins().getTujianRewardReward(id),
  claim: (awardId) => claimBy(NetMsg_TUJIAN_TuJianReward, { awardId }),
  weights: { ready: -1_000_000, locked: -100_000 },
};
/**
 * Declared after its user, which works because state runs only when called, after the module has
 * loaded.
 */
export const activeFor = (awardId: number): number => TujianMgr.ins().getActCntByType2(TujianCfg.ins().getTujianRewardType(awardId));
