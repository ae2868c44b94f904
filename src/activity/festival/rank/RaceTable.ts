import type { RewardList } from '../../../common/item/records';
import { dayOf, planOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';

export interface PlaceRow {
  /** First and last place. */
  ranking: readonly [from: number, to: number];
  reward: RewardList;
}
/** The row that is shown where no row has the place. */
export const FIRST_ROW = 1;

/** What the places of a festival's race win, day by day. */
export abstract class RaceTable<Row extends PlaceRow> {
  protected readonly rows: PlanTable<Row>;

  constructor(table: string, activityId: number) {
    this.rows = new PlanTable<Row>(table, [activityId]);
  }
  /** The rows without that of the first place, which is shown apart. */
  getAllIds(activityId: number): number[] {
    return this.today(activityId).filter((id) => !this.getRanking(id).includes(1));
  }
  getIdByRank(place: number, activityId: number): number {
    return this.rowOf(place, activityId) ?? FIRST_ROW;
  }
  getReward(id: number): RewardList {
    return this.rows.cell(id, 'reward') ?? [];
  }
  getRanking(id: number): PlaceRow['ranking'] {
    return this.rows.cell(id, 'ranking') ?? [0, 0];
  }
  protected rowOf(place: number, activityId: number): number | undefined {
    return this.today(activityId).find((id) => this.getRanking(id)[0] <= place && place <= this.getRanking(id)[1]);
  }
  protected today(activityId: number): number[] {
    return this.rows.getAllIds(planOf(activityId), dayOf(activityId));
  }
}

/** A race that tells in words what its places want. */
export abstract class ToldRaceTable<Row extends PlaceRow = PlaceRow> extends RaceTable<Row> {
  abstract getDesc(id: number, activityId: number): string;
  /** The condition that a vacant place has, in words. */
  abstract getNeedStr(place: number, activityId: number): string;
}
