import type { RewardList } from '../../../common/item/records';
import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { Privilege_ExpeditionReset } from '../../../ids/privileges';
import { single } from '../../../platform/single';
import { RechargeVipCfg } from '../../../shop/recharge/RechargeVipCfg';
import { VipPrivilegeCfg } from '../../../shop/recharge/VipPrivilegeCfg';

const STAGES = 'expedition_guanqia';
const REVIVALS = 'expedition_revive_cost';
const REFRESHES = 'expedition_buff_refresh_cost';

/** Kinds of stages without a fight. */
export const Stage_Box = 2;
export const Stage_Buff = 3;
export const Stage_Shop = 4;

/** The expedition. Its stages are numbered from 1. */
export class ExpeditionCfg extends TableCfg {
  static ins = single(() => new ExpeditionCfg());

  getAllGuanqiaIds(): number[] {
    return this.ids(STAGES);
  }
  /** The kind of a stage; past the end, that of the last one. */
  getGuanqiaType(stage: number): number {
    return this.col(STAGES, Math.min(stage, this.getAllGuanqiaIds().length), 'type', 0);
  }
  getGuanqiaName(stage: number): string {
    return this.col(STAGES, stage, 'guanqia_name', '');
  }
  getRewardBoxId(stage: number): number {
    return this.col(STAGES, stage, 'guanqia_content', 0);
  }
  getBoxDisplayRewards(boxId: number): RewardList {
    return this.col<RewardList>('expedition_reward_box', boxId, 'display_reward', []);
  }

  /** Gold for the n-th reset. More than the highest VIP level allows cost the same; without a row there is none. */
  getResetCost(count: number): number | undefined {
    const allowed = VipPrivilegeCfg.ins().getPrivilegeParam(Privilege_ExpeditionReset, RechargeVipCfg.ins().getMaxVip());
    return this.col<number>('expedition_reset_guanqia', Math.min(count, allowed), 'cost');
  }
  /** The price of a revival; each row holds from that revival on. */
  getReviveCost(count: number): number {
    return rowByThreshold<{ cost: number }>(REVIVALS, 'id', count)?.cost ?? 0;
  }
  getMaxReviveCount(): number {
    return this.ids(REVIVALS).at(-1) ?? 0;
  }
  getRefreshBuffCost(count: number): number {
    return rowByThreshold<{ cost: number }>(REFRESHES, 'id', count)?.cost ?? 0;
  }
  getMaxRefreshBuffCount(): number {
    return this.ids(REFRESHES).at(-1) ?? 0;
  }
}
