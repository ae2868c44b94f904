/*
 * Typed access to the goals of the power of fate. PowerOfFateMgr goes through their ids to tell
 * whether all rewards are taken.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulPowerOfFate } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  desc: string;
  /** Fighting capacity that the mingge is to gain. */
  improve_fight: number;
  reward: RewardList;
}

export class PowerOfFateCfg extends PlanTable<Row> {
  static ins = single(() => new PowerOfFateCfg('wonderful_mingge_power', [Activity_WonderfulPowerOfFate]));

  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  /**
   * Undefined for a missing cell, not 0, which any gain would satisfy.
   */
  getFight = (id: number): number | undefined => this.cell(id, 'improve_fight');
}
