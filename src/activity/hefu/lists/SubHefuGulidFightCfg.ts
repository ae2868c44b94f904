import type { RewardList } from '../../../common/item/records';
import { Activity_HefuGuildFight } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

/** Row ids: the chairman of the guild that won, its members, and whoever took part. */
export const SubHefuGulidFightType = { Wang: 1, Win: 2, In: 3 } as const;

interface Row {
  desc: string;
  display_reward: RewardList;
}
/** Rewards for the guild war after a merge of servers. */
export class SubHefuGulidFightCfg extends PlanTable<Row> {
  static ins = single(() => new SubHefuGulidFightCfg('hefu_guild_fight', [Activity_HefuGuildFight]));

  getCnfById = (id: number): Row | undefined => this.row(this.table, id);
  getReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
}
