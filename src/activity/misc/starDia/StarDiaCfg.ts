import type { RewardList } from '../../../common/item/records';
import { rowByRange } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TASKS = 'xingtubaozang_targets';
const REWARDS = 'xingtubaozang_reward';
const RELIGHTS = 'xingtubaozang_relight';
/** Rewards of a tier, one of which the player takes. */
const CHOICES = 3;
const DEFAULT_ICON = 11;

/** The tasks that bring stars, the rewards for nine of them, and what it costs to move one. */
export class StarDiaCfg extends TableCfg {
  static ins = single(() => new StarDiaCfg());

  getAllIds = (): number[] => this.ids(TASKS);
  getDesc = (id: number): string => this.col(TASKS, id, 'descStr', '');
  getGroup = (id: number): number => this.col(TASKS, id, 'group', 0);
  /** How often a task has to be done; nothing for a task that the table does not know. */
  getNum = (id: number): number | undefined => this.col(TASKS, id, 'num');
  getTaskCount = (id: number): number | undefined => this.getNum(id);
  getFuncId = (id: number): number => this.col(TASKS, id, 'funcId', 0);
  /** 0 where no route leads there. */
  getSkipId = (id: number): number => this.col(TASKS, id, 'skip_id', 0);
  getIcon = (id: number): string => this.image('activitycalendar', this.col<number>(TASKS, id, 'icon') || DEFAULT_ICON);

  /** The first item of each reward. */
  getRewardByIds(ids: readonly number[]): RewardList {
    return ids.flatMap((id) => this.col<RewardList>(REWARDS, id, 'reward', []).slice(0, 1));
  }
  /** The rewards that a tier offers; tiers count from 1. */
  getIdsBuyOrder = (tier: number): number[] => Array.from({ length: CHOICES }, (_, i) => CHOICES * (tier - 1) + i + 1);
  getRwDesc = (id: number): string => this.col(REWARDS, id, 'descStr', '');

  /** Gold for the next move after so many; nothing without a row. */
  getRelightPrice(relights: number): number | undefined {
    return rowByRange<{ cost: number }>(RELIGHTS, 'count', relights + 1, { toBelongs: false })?.cost;
  }
  getRelightCost = (relights: number): number => this.getRelightPrice(relights) ?? 0;
}
