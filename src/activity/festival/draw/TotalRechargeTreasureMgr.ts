import { Activity_FestivalTotalRechargeTreasure, Activity_WonderfulTotalRechargeTreasure } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { ActivityHandle } from '../../base/act';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import { festivalFirst } from './festivalFirst';
import { TotalRechargeTreasureCfg } from './TotalRechargeTreasureCfg';

type Progress = Partial<Messages['GuoqingLeichongZhuanbanNty']>;
const activity = (): ActivityHandle => festivalFirst(Activity_FestivalTotalRechargeTreasure, Activity_WonderfulTotalRechargeTreasure);

/** A wheel that turns for those who recharge during a festival. */
export class TotalRechargeTreasureMgr {
  static ins = singleState(() => new TotalRechargeTreasureMgr());
  private data: Progress = {};

  clear(): void {
    this.data = {};
  }
  setData(data: Progress): void {
    this.data = data;
  }
  getActivityId = (): number => activity().id;
  /** What was recharged in all, in yuan. */
  getConsumption = (): number => this.data.rmb ?? 0;
  usedCount = (): number => this.data.count ?? 0;
  /** Draws earned: each step adds some, up to the first that is not reached. */
  hasCount(): number {
    const steps = TotalRechargeTreasureCfg.ins().getRmbArray(activity().plan());
    const short = steps.findIndex(([rmb]) => this.getConsumption() < rmb);
    const reached = this.getConsumption() ? steps.slice(0, short < 0 ? steps.length : short) : [];
    return reached.reduce((sum, [, draws]) => sum + draws, 0);
  }
  /** Draws in hand. */
  getCount = (): number => Math.max(0, this.hasCount() - this.usedCount());
  openUI(): void {
    FWActivityUtil.openUI(Activity_FestivalTotalRechargeTreasure, Activity_WonderfulTotalRechargeTreasure);
  }
}
