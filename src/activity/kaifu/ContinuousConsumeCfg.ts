import type { RewardList } from '../../common/item/records';
import { Activity_KaifuContinuousConsume } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** On how many days in a row so much gold has to be spent. */
  days: number;
  gold: number;
  reward: RewardList;
}
export class ContinuousConsumeCfg extends PlanTable<Row> {
  static ins = single(() => new ContinuousConsumeCfg('kaifu_continuous_consume', [Activity_KaifuContinuousConsume]));
  getDays = (id: number): number | undefined => this.cell(id, 'days');
  getGold = (id: number): number => this.cell(id, 'gold') ?? 0;
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
