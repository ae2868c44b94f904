import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_FestivalBoss } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { act } from '../../base/act';
import { PlanTable } from '../../base/PlanTable';
import { FestivalBossMgr } from './FestivalBossMgr';

interface Boss {
  boss_name: string;
  monster_id: number;
  icon: number;
  boss_type: number;
  /** Rewards by the days of the activity. */
  kill_reward: readonly (readonly [first: number, last: number, display: number])[];
}
const bosses = new PlanTable<Boss>('festival_boss_guanqia', [Activity_FestivalBoss]);
const tiers = (activityId: number): PlanTable<{ reward: RewardList; reward_desc: string }> => new PlanTable('festival_boss_rankreward', [activityId]);

/** The bosses of festivals, and what their rankings by damage win. */
export class FestivalBossCfg extends TableCfg {
  static ins = single(() => new FestivalBossCfg());

  getIdsByPlanId = (plan: number): number[] => bosses.getAllIdsByPlan(plan);
  getMonsterName = (id: number): string => bosses.cell(id, 'boss_name') ?? '';
  getMonsterId = (id: number): number => bosses.cell(id, 'monster_id') ?? 0;
  getMonsterIconId = (id: number): number => bosses.cell(id, 'icon') ?? 0;
  getBossType = (id: number): number => bosses.cell(id, 'boss_type') ?? 0;
  /** The reward for the last blow, on this day of the running activity. */
  getKillReward(id: number, _activityId?: number): RewardList {
    const day = act(FestivalBossMgr.ins().getActivityId()).day();
    const shown = bosses.cell(id, 'kill_reward')?.find(([first, last]) => first <= day && day <= last);
    return this.col('festival_boss_guanqia_reward_display', shown?.[2] ?? 1, 'reward', []);
  }
  /** The rows of the ranking's rewards, the first place first. They are the same for all bosses. */
  getRankRewardIds = (_bossId: number, plan: number, activityId: number = Activity_FestivalBoss): number[] => tiers(activityId).getAllIds(plan);
  getRankRewardById = (id: number): RewardList => this.col('festival_boss_rankreward', id, 'reward', []);
  getRankRewardDescById = (id: number): string => this.col('festival_boss_rankreward', id, 'reward_desc', '');
  /** The icon that the activity has at this festival. */
  getIconUrlByPlanId(plan: number): string {
    return `resource/ui/activityicon/${this.col('festival_boss_difficult', plan, 'icon', '') || '01guoqingboss'}.png`;
  }
}
