import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { Privilege_XingjunDazhenBuy } from '../../ids/privileges';
import { single } from '../../platform/single';
import { RechargeVipCfg } from '../../shop/recharge/RechargeVipCfg';
import { VipPrivilegeCfg } from '../../shop/recharge/VipPrivilegeCfg';

const STAGES = 'xingjundazhen_guanqia';
const FIRST_PASSES = 'xingjundazhen_firstreward';

/** The formation of the star lords. Its stages are numbered from 1. */
export class XingjunDazhenCfg extends TableCfg {
  static ins = single(() => new XingjunDazhenCfg());

  getGuanqiaIds(): number[] {
    return this.ids(STAGES);
  }
  getMonsterName(stage: number): string {
    return this.col(STAGES, stage, 'boss_name', '');
  }
  getMonsterId(stage: number): number {
    return this.col(STAGES, stage, 'monster_id', 0);
  }
  getchallengeReward(stage: number): RewardList {
    return this.col<RewardList>(STAGES, stage, 'challenge_reward', []);
  }
  getKillReward(stage: number): RewardList {
    return this.col<RewardList>(STAGES, stage, 'kill_reward', []);
  }

  /** The rewards for stages that are reached for the first time, by the stage. */
  getFirstGuanqiaIds(): number[] {
    return this.ids(FIRST_PASSES);
  }
  getFirstReward(stage: number): RewardList {
    return this.col<RewardList>(FIRST_PASSES, stage, 'reward', []);
  }

  /** How many challenges can be bought at the highest VIP level. */
  getChallengeMaxBuyCount(): number {
    return VipPrivilegeCfg.ins().getPrivilegeParam(Privilege_XingjunDazhenBuy, RechargeVipCfg.ins().getMaxVip());
  }
  /** Gold for the n-th purchase; without a row there is none. */
  getChallengeBuyCost(count: number): number | undefined {
    return this.col<number>('xingjundazhen_challenge_buy_cost', Math.min(count, this.getChallengeMaxBuyCount()), 'cost');
  }
}
