import type { RewardList } from '../../common/item/records';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** First and last place. */
  ranking: readonly [from: number, to: number];
  reward: RewardList;
  /** Those of them that the page shows; without it all. */
  display_reward?: RewardList;
  desc: string;
  /** What one needs besides the place. */
  cond: number;
  /** What the place adds to the player's score. */
  score: number;
}

/** What the places of a ranking win after a merge of servers. */
export class HefuRankTable extends PlanTable<Row> {
  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  /** Of whichever day. */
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

/** For a plan that doesn't say how many places it rewards. */
const PLACES = 100;

/** The same where the places win something else each day. */
export class DayRankTable extends HefuRankTable {
  /** Of today. */
  override getId(plan: number, place: number): number | undefined {
    return this.getAllIds(plan).find((id) => this.covers(id, place));
  }
  /** 0 for a place that wins nothing. */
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
