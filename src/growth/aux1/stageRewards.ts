/*
 * Describes the stage rewards of one aux line as a goal line: which there are, how each stands and
 * how it is claimed. The state compares the line's level with the level of the reward and asks the
 * line whether the gift is already recorded. A claim either sends the request straight away or
 * first asks whether to pay gold for three times the reward.
 */
import { LoginLogic } from '../../boot/login/LoginLogic';
import { SN } from '../../boot/SN';
import { type Claim, claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { confirm } from '../../common/tip/confirm';
import { NetMsg_AUX_AuxUpgradeGift } from '../../ids/netMessages';
import { hasGold } from '../../shop/pay';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { AuxMgr } from './AuxMgr';
import { AuxUpGradeRewardCfg } from './AuxUpGradeRewardCfg';

/** On the servers from the first to the last of these a reward is simply taken; nobody is asked to triple it. */
const FIRST_PLAIN_SERVER = 1947;
/**
 * Both ends belong to the range: 1947 and 1997 take plainly, 1998 is asked.
 */
const LAST_PLAIN_SERVER = 1997;
const ONCE_OR_TRIPLE = 6;

export type StageRewards = GoalLine & { auxType: number };

/** The rewards for the stages of a line. */
export const stageRewards = (auxType: number): StageRewards => ({
  auxType,
  ids: () => AuxUpGradeRewardCfg.ins().getIds(auxType),
  state: (id) => {
    const line = AuxMgr.ins().getMgr(auxType);
    return goal(line.getLv(), AuxUpGradeRewardCfg.ins().getLv(id), line.isinUpGradeGift(id));
  },
  reward: (id) => AuxUpGradeRewardCfg.ins().getReward(id),
  claim: (id) => claimOnceOrTriple(auxType, id),
});

function claimOnceOrTriple(auxType: number, cfgId: number): Claim {
  // Builds the claim without sending it; a caller has to run the function it returns.
  const take = (isTriple: boolean): Claim => claimBy(NetMsg_AUX_AuxUpgradeGift, { auxType, cfgId, isTriple });
  const server = LoginLogic.getCurServerId();
  if (server >= FIRST_PLAIN_SERVER && server <= LAST_PLAIN_SERVER) return take(false);
  const gold = AuxUpGradeRewardCfg.ins().getGoldCost(cfgId);
  return () => {
    // Gold is checked when the choice is made, and too little of it leads to the tip instead of a
    // request.
    const triple = (): void => (hasGold(gold) ? take(true)() : VipUtil.openGoldNotEnougthTip());
    const msg = SN.GS('aux_upgrade_reward_draw_tip').replace('GOLD', String(gold ?? ''));
    // The second button is no way out here: confirming takes the reward once, and the cancel
    // callback is the one that pays for the triple.
    confirm({ msg, btnCombType: ONCE_OR_TRIPLE, confirmFunc: take(false), cancelFunc: triple });
  };
}
