/*
 * Gives typed access to the table of stones on top of PlanTable. Missing names, texts and rewards
 * become empty values, but a missing recharge goal stays undefined, so that callers can tell it
 * from a goal of 0.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulTotalRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** In yuan. */
  money: number;
  reward: RewardList;
  name: string;
  desc: string;
  /** How precious the stone is, from 1. */
  degree: number;
  icon: number;
}

/** Stones that are won by recharging. */
export class ColorStoneCfg extends PlanTable<Row> {
  static ins = single(() => new ColorStoneCfg('wonderful_total_recharge', [Activity_WonderfulTotalRecharge]));

  /**
   * Here the caller names the plan; getAllIds() without one leaves that to PlanTable.
   */
  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getRechargeMoney = (id: number): number | undefined => this.cell(id, 'money');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getName = (id: number): string => this.cell(id, 'name') ?? '';
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  /**
   * `||` and not `??`, so that a 0 in the table also becomes 1, the lowest degree.
   */
  getDegree = (id: number): number => this.cell(id, 'degree') || 1;
  /** The name of its picture. */
  getStoneUrl = (id: number): string => `280baoshi_0${this.cell(id, 'icon') ?? ''}`;
}
