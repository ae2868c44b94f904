import type { RewardList } from '../../common/item/records';
import { rowByLastKey } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const PHASE = 'kuafumarry_phase';
const SUBMIT = 'kuafumarry_submit';
const WELCOME = 'kuafumarry_welcome';
const SCORE = 'kuafumarry_score';
const RANK = 'kuafumarry_rank';
const TASK = 'kuafumarry_task';
const ITEM = 'kuafumarry_item';
const SUGER = 'kuafumarry_suger';
/** A wedding candy is "suger" throughout the game's data. */
interface RankRow {
  score: number;
  reward: RewardList;
}

/** The wedding of several servers. */
export class KuafuMarryCfg extends TableCfg {
  static ins = single(() => new KuafuMarryCfg());

  /** Seconds that a phase lasts. */
  getPhaseTime = (state: number): number => this.col(PHASE, state, 'time', 0);

  /** The price of a submission by gold, after `made` others; the last row holds for all further ones. */
  getSubmitGoldCost = (made: number): number | undefined => this.submission(made, 'gold');
  getSubmitScore = (made: number): number => this.submission(made, 'score') ?? 0;
  private submission(made: number, column: string): number | undefined {
    return this.col(SUBMIT, Math.min(made + 1, this.ids(SUBMIT).length), column);
  }
  /** The price of the action that raises the procession's score. */
  getUpGoldCost = (id: number): number | undefined => this.col(WELCOME, id, 'gold');
  /** The score that the procession needs for a grander wedding. */
  getWelcomeScore = (id: number): number => this.col(WELCOME, id, 'total', 0);

  getScoreRewardIds = (): number[] => this.ids(SCORE);
  getScore = (id: number): number | undefined => this.col(SCORE, id, 'score');
  getScoreReward = (id: number): RewardList => this.col(SCORE, id, 'reward', []);
  getScoreDesc = (id: number): string => this.col(SCORE, id, 'desc', '');
  getScoreIconUrl = (id: number): string => this.image('item', this.col(SCORE, id, 'icon'));
  getScoreQuality = (id: number): number => this.col(SCORE, id, 'quality', 1);

  /** Rows are named by the last place of their band. */
  getRankScore = (rank: number): number => rowByLastKey<RankRow>(RANK, rank)?.score ?? 0;
  getRankReward = (rank: number): RewardList => rowByLastKey<RankRow>(RANK, rank)?.reward ?? [];

  /** The tasks of a tab: 1 for those of each day, 2 for those in all. */
  getTaskIdsByType = (tab: number): number[] => this.ids(TASK).filter((id) => this.col(TASK, id, 'tab') === tab);
  getTaskName = (id: number): string => this.col(TASK, id, 'name', '');
  getTaskDesc = (id: number): string => this.col(TASK, id, 'desc', '');
  getTaskIconUrl = (id: number): string => this.image('item', this.col(TASK, id, 'icon'));
  getTaskCondition = (id: number): number => this.col(TASK, id, 'condition', 0);
  /** The counter that the task goes by. */
  getTaskType = (id: number): number => this.col(TASK, id, 'type', 0);
  /** A row of the table of skips, 0 for none. */
  getTaskSkipId = (id: number): number => this.col(TASK, id, 'skip', 0);

  /** The blessings that are on sale. */
  getItemIds = (): number[] => this.ids(ITEM);
  getItemId = (id: number): number => this.col(ITEM, id, 'item_id', 0);
  getItemName = (id: number): string => this.col(ITEM, id, 'name', '');
  getItemDesc = (id: number): string => this.col(ITEM, id, 'desc', '');
  getItemCost = (id: number): number | undefined => this.col(ITEM, id, 'cost');
  getItemCostType = (id: number): number => this.col(ITEM, id, 'cost_type', 0);

  /** The progress that fills a stage of the candies, from 1 to 3. The next values are how many fall then, and how many a role may pick up. */
  getSugerTotalProgress = (stage: number): number => this.col(SUGER, stage, 'progress', 0);
  getSugerCount = (stage: number): number => this.col(SUGER, stage, 'count', 0);
  getSugerDrawCount = (stage: number): number => this.col(SUGER, stage, 'draw_count', 0);
}
