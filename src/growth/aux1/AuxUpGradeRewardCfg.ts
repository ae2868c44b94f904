import { type Claim, claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { NetMsg_AUX_AuxUpgradeGift } from '../../ids/netMessages';
import { single } from '../../platform/single';
import { AuxMgr } from './AuxMgr';

const TABLE = 'aux_upgrade_reward';

/** What the stages of the growth lines are rewarded with. */
export class AuxUpGradeRewardCfg extends TableCfg {
  static ins = single(() => new AuxUpGradeRewardCfg());

  getIds(auxType: number): number[] {
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'type') === auxType);
  }
  getLv(id: number): number {
    return this.col(TABLE, id, 'stage', Infinity);
  }
  /** Of taking three times the reward. */
  getGoldCost(id: number): number {
    return this.col(TABLE, id, 'gold', 0);
  }
  getReward(id: number): RewardList {
    return this.col(TABLE, id, 'reward', []);
  }
}

/** A line's rewards as lists and badges take them. */
export const stageRewards = (auxType: number): GoalLine => ({
  ids: () => AuxUpGradeRewardCfg.ins().getIds(auxType),
  state: (id) => {
    const mgr = AuxMgr.ins().getMgr(auxType);
    return goal(mgr.getLv(), AuxUpGradeRewardCfg.ins().getLv(id), mgr.isinUpGradeGift(id));
  },
  reward: (id) => AuxUpGradeRewardCfg.ins().getReward(id),
  claim: (id) => takeReward(auxType, id, false),
});
export const takeReward = (auxType: number, cfgId: number, isTriple: boolean): Claim =>
  claimBy(NetMsg_AUX_AuxUpgradeGift, { auxType, cfgId, isTriple });
