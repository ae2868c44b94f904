import { single } from '../../platform/single';

const made = single(() => new Map<number, CommonShowGrpUtil>());

/** The showcase of one activity. pending: its strip and records */
export class CommonShowGrpUtil {
  static ins(activityId: number): CommonShowGrpUtil {
    const known = made().get(activityId) ?? new CommonShowGrpUtil();
    made().set(activityId, known);
    return known;
  }
  /** By how much an entry's model stands lower than the bottom of its group. */
  getYOffset(_id: number): number {
    return 0;
  }
}
