import { Activity_FestivalNationalActiveTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import type { WheelRow } from '../../base/draw/WheelTable';
import { PlanTable } from '../../base/PlanTable';
import { FestivalActiveTreasureCfg } from './FestivalActiveTreasureCfg';
import { NationalActiveTreasureMgr } from './NationalActiveTreasureMgr';

interface PrizeRow extends WheelRow {
  /** 1 for prizes that sparkle. */
  effect: number;
  open_days: number;
  /** The first and last day of the activity. */
  server_open_days: readonly [number, number];
}

/** The wheel for who plays every day, as it turns on the national day: each prize comes once. */
export class NationalActiveTreasureCfg extends PlanTable<PrizeRow> {
  static ins = single(() => new NationalActiveTreasureCfg());

  constructor() {
    super('kaixue_active_xunbao', [Activity_FestivalNationalActiveTreasure], { plan: 'plan_id' });
  }
  getRewardIds(): number[] {
    const today = NationalActiveTreasureMgr.ins().getDay(this.activityId) || 1;
    const day = this.getDay();
    return this.getAllIdsByPlan().filter((id) => {
      const [from, to] = this.cell(id, 'server_open_days') ?? [0, Infinity];
      return this.cell(id, 'open_days') === today && from <= day && day <= to;
    });
  }
  getCnfById = (id: number): PrizeRow | undefined => this.row(this.table, id);
  getItemIdById = (id: number): number => this.cell(id, 'item_id') ?? 0;
  /** The steps that earn draws, by the kind of source. */
  getAllCountDetail = (): ReturnType<FestivalActiveTreasureCfg['getAllCount']> => FestivalActiveTreasureCfg.ins().getAllCount(this.activityId);
}
