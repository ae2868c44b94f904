/*
 * Turns the gold spent in the treasure hunt into dice, and the rolls made into goals with rewards.
 * Both read the same count of rolls from the manager.
 */
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRwd } from '../../../ids/netMessages';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { ConsumeTreasureCfg } from './ConsumeTreasureCfg';

const mgr = (): WonderfulActivityMgr => WonderfulActivityMgr.ins();

/** Dice that the spent gold has earned and that are not rolled yet. */
export function diceLeft(): number {
  const goldPerDie = GlobalUtil.ins().getValue('xiaofeixunbao_gold_to_one_time');
  // At 500 gold a die, 4999 gold give 9 dice; after 9 rolls 0 are left. A price of 0 or none gives
  // 0 instead of a division by zero, and max keeps the result from going negative.
  return goldPerDie > 0 ? Math.max(Math.floor(mgr().getConsumeGold() / goldPerDie) - mgr().getHuntedTimes(), 0) : 0;
}

/** Rewards for many rolls. */
export const huntRewards: GoalLine = {
  ids: () => ConsumeTreasureCfg.ins().getAllIds(),
  state: (id) => goal(mgr().getHuntedTimes(), ConsumeTreasureCfg.ins().getTimes(id), mgr().isinCsmTreasureGift(id)),
  reward: (id) => ConsumeTreasureCfg.ins().getReward(id),
  claim: (cfgId) => claimBy(NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRwd, { cfgId }),
};
