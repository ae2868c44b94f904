import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_BgGodPetComing } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  gold: number;
  reward: RewardList;
}
const KAIFU = 'kaifu_godPetComing';
const other = single(() => new PlanTable<Row>('other_godPetComing', [Activity_BgGodPetComing], { plan: 'plan_id' }));

/** Rewards for the gold that is spent while the god pet comes: with the server's opening, and (`GodPet`) under the other id of the same activity. */
export class GodPetComingCfg extends TableCfg {
  static ins = single(() => new GodPetComingCfg());
  getIds = (): number[] => this.ids(KAIFU);
  getGold = (id: number): number | undefined => this.col(KAIFU, id, 'gold');
  getReward = (id: number): RewardList => this.col(KAIFU, id, 'reward', []);

  getGodPetIds = (plan: number): number[] => other().getAllIdsByPlan(plan);
  getGodPetGold = (id: number): number | undefined => other().cell(id, 'gold');
  getGodPetReward = (id: number): RewardList => other().cell(id, 'reward') ?? [];
}
