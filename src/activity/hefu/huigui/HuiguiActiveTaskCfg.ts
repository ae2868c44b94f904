/*
 * Reads two tables through TableCfg: the carnival's tasks, and the rewards for the score that
 * those tasks add up to. Getters ending in 2, with `getScoreDesc`, take ids of the score table;
 * the other getters with an id take task ids, and the two kinds must not be mixed.
 * `getIdsByOpenDay` picks the tasks of the current server day, and the remaining getters then
 * describe each one.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

const TASKS = 'huigui_kuanghuan_task_reward';
const SCORES = 'huigui_kuanghuan_score_reward';
type Days = readonly [from: number, to: number];

/** The carnival: tasks that bring score, and rewards for that score. */
export class HuiguiActiveTaskCfg extends TableCfg {
  static ins = single(() => new HuiguiActiveTaskCfg());

  /** Tasks hold strictly between two days of the server. */
  getIdsByOpenDay(): number[] {
    const today = KaifuActivityMgr.ins().getOpenServerDays();
    return this.ids(TASKS).filter((id) => {
      const [from, to] = this.getOpenDay(id);
      // Both ends are excluded: a task with [3, 8] holds on days 4 to 7. The fallback [0, 0] of
      // `getOpenDay` lets no day through, so a task without days is not listed.
      return from < today && today < to;
    });
  }
  getName = (id: number): string => this.col(TASKS, id, 'name', '');
  /** "NUM" stands for the condition. */
  getDesc = (id: number): string => this.col(TASKS, id, 'desc', '');
  getTaskType = (id: number): number => this.col(TASKS, id, 'taskType', 0);
  /**
   * No fallback here, unlike its neighbours: callers have to deal with undefined themselves.
   */
  getCondition = (id: number): number | undefined => this.col(TASKS, id, 'condition');
  getScore = (id: number): number => this.col(TASKS, id, 'score', 0);
  getReward = (id: number): RewardList => this.col(TASKS, id, 'reward', []);
  getOpenDay = (id: number): Days => this.col(TASKS, id, 'open_day', [0, 0]);
  getSkipId = (id: number): number => this.col(TASKS, id, 'skip_id', 0);

  getAllScoreIds = (): number[] => this.ids(SCORES);
  /**
   * `getLastScore` passes the number of rows as an id, so the ids must run from 1 without gaps and
   * the highest goal must stand last: with five rows it reads row 5. If that row is absent, the
   * undefined from here becomes 0 there.
   */
  getScore2 = (id: number): number | undefined => this.col(SCORES, id, 'score');
  getReward2 = (id: number): RewardList => this.col(SCORES, id, 'reward', []);
  getOpenDay2 = (id: number): Days => this.col(SCORES, id, 'open_day', [0, 0]);
  getScoreDesc = (id: number): string => this.col(SCORES, id, 'desc', '');
  /** The highest goal of the score. */
  getLastScore = (): number => this.getScore2(this.getAllScoreIds().length) ?? 0;
}
