/*
 * Reads two config tables of the merged server's boss activity, one with a row for each boss and
 * one with a row for each step of the damage ranking. A caller first turns a plan number into row
 * ids, then hands an id to the getters for single columns. A missing cell gives an empty or zero
 * value, so callers need not check for undefined.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_HefuBoss } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Boss {
  boss_name: string;
  monster_id: number;
  icon: number;
  /** The reward for the last blow. */
  kill_reward: RewardList;
  boss_type: number;
}
interface Tier {
  display_reward: RewardList;
  reward_desc: string;
}

/** The bosses of a merged server, and what their rankings by damage win. */
export class HefuBossCfg {
  static ins = single(() => new HefuBossCfg());
  private readonly bosses = new PlanTable<Boss>('hefu_boss_guanqia', [Activity_HefuBoss]);
  private readonly tiers = new PlanTable<Tier>('hefu_boss_rank_reward', [Activity_HefuBoss]);

  getIdsByPlanId = (plan: number): number[] => this.bosses.getAllIds(plan);
  /**
   * From here to getBossType the argument is a row id out of getIdsByPlanId, neither the plan nor
   * the monster_id.
   */
  getMonsterName = (id: number): string => this.bosses.cell(id, 'boss_name') ?? '';
  getMonsterId = (id: number): number => this.bosses.cell(id, 'monster_id') ?? 0;
  getMonsterIconId = (id: number): number => this.bosses.cell(id, 'icon') ?? 0;
  getKillReward = (id: number): RewardList => this.bosses.cell(id, 'kill_reward') ?? [];
  getBossType = (id: number): number => this.bosses.cell(id, 'boss_type') ?? 0;
  /** The rows of the ranking's rewards, the first place first. */
  getRankRewardIds = (plan: number): number[] => this.tiers.getAllIds(plan);
  getRankRewardById = (id: number): RewardList => this.tiers.cell(id, 'display_reward') ?? [];
  getRankRewardDescById = (id: number): string => this.tiers.cell(id, 'reward_desc') ?? '';
}
