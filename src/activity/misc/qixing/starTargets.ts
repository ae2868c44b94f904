/*
 * Describes the rewards for total draws as a goal line, whose functions read the config and the
 * manager anew at each call.
 */
import { goal, type GoalLine } from '../../../common/claim/GoalLine';
import { act } from '../../base/act';
import { SubQiXingLZCfg } from './SubQiXingLZCfg';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';

/** Rewards for draws over the whole activity. */
export const starTargets = (activityId: number): GoalLine => ({
  ids: () => SubQiXingLZCfg.ins().getTargetId(act(activityId).plan() || 1),
  // Measured by the total count, which is kept apart from the day's count that sets the price.
  state: (id) => goal(SubQiXingLZMgr.ins().getTotalLotteryCnt(), SubQiXingLZCfg.ins().getTargetCond(id), SubQiXingLZMgr.ins().isGotReward(id)),
  reward: (id) => SubQiXingLZCfg.ins().getTargetReward(id),
  text: (id) => SubQiXingLZCfg.ins().getTargetDesc(id),
  claim: (id) => act(activityId).claim(id),
  weights: { taken: 100_000, locked: 1000 },
});
