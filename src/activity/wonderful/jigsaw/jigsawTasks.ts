/*
 * Describes the rewards for buying one product repeatedly, as a line of goals whose ids, state,
 * texts and claims are worked out when they are asked for. The plan and the player's progress come
 * from JigsawMgr, the goals and rewards from JigsawCfg.
 */
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { NetMsg_JIGSAW_GetCumulativeRecharge } from '../../../ids/netMessages';
import { payTier } from '../../../shop/pay';
import { JigsawCfg } from './JigsawCfg';
import { JigsawMgr } from './JigsawMgr';

const cfg = (): JigsawCfg => JigsawCfg.ins();
const mgr = (): JigsawMgr => JigsawMgr.ins();

/** Rewards for recharging one product again and again. */
export const jigsawTasks = (rechargeId: number): GoalLine => ({
  ids: () => cfg().getAllTaskIds(mgr().getPlanId(), rechargeId),
  // The two methods share a name: the manager's tells what the player has reached, the table's
  // what the row demands.
  state: (id) => goal(mgr().getRechCount(id), cfg().getRechCount(id), mgr().isGotTask(id)),
  reward: (id) => cfg().getTaskReward(id),
  // The progress text needs a number, so a row without a goal shows 0 here, while `state` receives
  // the missing value as it is.
  text: (id) => cfg().getTaskDesc(id) + RewardItemUtil.getProgressText(mgr().getRechCount(id), cfg().getRechCount(id) ?? 0),
  claim: (id) => claimBy(NetMsg_JIGSAW_GetCumulativeRecharge, { cfgId: id }),
  below: () => payTier(rechargeId),
});
