import type { RewardList } from '../../common/item/records';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** First and last place. */
  ranking: readonly [from: number, to: number];
  reward: RewardList;
  /** The rewards that the page shows; without this column it shows all. */
  display_reward?: RewardList;
  desc: string;
  /** The value that the place needs besides the rank. */
  cond: number;
  /** What the place adds to the player's score. */
  score: number;
}

/** What the places of a ranking win after a merge of servers. */
export class HefuRankTable extends PlanTable<Row> {
  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  /** The row of a place, whichever day it is for. */
  getId(plan: number, place: number): number | undefined {
    return this.getAllIdsByPlan(plan).find((id) => this.covers(id, place));
  }
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDisplayReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? this.getReward(id);
  getRanking = (id: number): Row['ranking'] => this.cell(id, 'ranking') ?? [0, 0];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getCond = (id: number): number => this.cell(id, 'cond') ?? 0;
  getScore = (id: number): number => this.cell(id, 'score') ?? 0;
  getScoreByRank(place: number): number {
    const id = this.getAllIds().find((row) => this.covers(row, place));
    return id === undefined ? 0 : this.getScore(id);
  }
  protected covers(id: number, place: number): boolean {
    const [from, to] = this.getRanking(id);
    return place > 0 && from <= place && place <= to;
  }
}

/** How many places have a reward where the plan doesn't say. */
const PLACES = 100;

/** The same where the places win something else each day. */
export class DayRankTable extends HefuRankTable {
  /** Today's row of a place. */
  override getId(plan: number, place: number): number | undefined {
    return this.getAllIds(plan).find((id) => this.covers(id, place));
  }
  /** The value that a place needs; 0 for a place that wins nothing. */
  getCondByPlanIdAndRank(plan: number, place: number): number {
    const id = this.getId(plan, place);
    return id === undefined ? 0 : this.getCond(id);
  }
  /** The last place that wins something. */
  getLastRank(plan: number): number {
    const last = this.getAllIds(plan).at(-1);
    return (last !== undefined && this.getRanking(last)[1]) || PLACES;
  }
}
