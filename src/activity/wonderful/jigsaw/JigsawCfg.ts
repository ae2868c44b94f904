import type { RewardEntry } from '../../../common/item/rewardCells';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const PICTURES = 'lcqt_award';
const TASKS = 'lcpt_recharge';
interface PictureRow {
  plan: number;
  /** The number under which the server counts the puzzle. */
  puzzle_id: number;
}

/** Pictures that are put together, and the rewards for recharging some products again and again. */
export class JigsawCfg extends TableCfg {
  static ins = single(() => new JigsawCfg());

  getPuzzleIds = (plan: number): number[] => this.ofPlan(PICTURES, plan);
  getDebrisIds = (id: number): readonly number[] => this.col<number[]>(PICTURES, id, 'debris_ids', []);
  getPuzzleReward = (id: number): RewardList => this.col(PICTURES, id, 'puzzle_reward', []);
  getPuzzleId = (id: number): number => this.col(PICTURES, id, 'puzzle_id', 0);
  getType = (id: number): number => this.col(PICTURES, id, 'type', 0);
  /** The reward of a puzzle: an item that activates a skin. */
  getRewardByTaskId = (plan: number, puzzleId: number): RewardEntry | undefined => this.getPuzzleReward(this.pictureOf(plan, puzzleId))[0];
  /** Gold for one piece; nothing when no row tells it. */
  getBuqianCostByTaskId = (plan: number, puzzleId: number): number | undefined => this.col(PICTURES, this.pictureOf(plan, puzzleId), 'buqian_cost');

  /** The products whose recharges are tasks. */
  getAllRechargeTypeIds = (plan: number): number[] =>
    [...new Set(this.ofPlan(TASKS, plan).map((id) => this.getRechargeId(id)))].toSorted((a, b) => a - b);
  getAllTaskIds = (plan: number, rechargeId: number): number[] => this.ofPlan(TASKS, plan).filter((id) => this.getRechargeId(id) === rechargeId);
  getTaskReward = (id: number): RewardList => this.col(TASKS, id, 'recharge_reward', []);
  /** Markup. */
  getTaskDesc = (id: number): string => this.col(TASKS, id, 'desc', '');
  getRechargeId = (id: number): number => this.col(TASKS, id, 'rmb', 0);
  getRechCount = (id: number): number | undefined => this.col(TASKS, id, 'count');

  private ofPlan(table: string, plan: number): number[] {
    return this.ids(table).filter((id) => this.col(table, id, 'plan') === plan);
  }
  /** The row of a puzzle's picture; 0 for none. */
  private pictureOf(plan: number, puzzleId: number): number {
    return (
      this.ids(PICTURES).findLast((id) => {
        const row = this.row<PictureRow>(PICTURES, id);
        return row?.plan === plan && row.puzzle_id === puzzleId;
      }) ?? 0
    );
  }
}
