import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulCrossServerConsumeRank, Activity_WonderfulCrossServerFcRank } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  reward: RewardList;
}
interface GrowthRow {
  /** Fighting capacity to gain. */
  fight: number;
  reward: RewardList;
}

/** What the places win in the race of several servers for spending; a row's id is its place. */
export class CrossServerCsmRankCfg extends PlanTable<Row> {
  static ins = single(() => new CrossServerCsmRankCfg('wonderful_crossserverconsume', [Activity_WonderfulCrossServerConsumeRank]));
  getReward = (place: number): RewardList => this.cell(place, 'reward') ?? [];
}

/** The same for fighting capacity, whose growth is rewarded besides. */
export class CrossServerFcRankCfg extends PlanTable<Row> {
  static ins = single(() => new CrossServerFcRankCfg('wonderful_crossserverpk', [Activity_WonderfulCrossServerFcRank]));
  private readonly growth = new PlanTable<GrowthRow>('wonderful_crossserverpkfcreward', [Activity_WonderfulCrossServerFcRank], { always: true });

  getFcRankReward = (place: number): RewardList => this.cell(place, 'reward') ?? [];
  getFcRewardIds = (): number[] => this.growth.getAllIds();
  getFcGrowthReward = (id: number): RewardList => this.growth.cell(id, 'reward') ?? [];
  getFcVal = (id: number): number | undefined => this.growth.cell(id, 'fight');
}
