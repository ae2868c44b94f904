import { planOf } from '../../base/ActivityTimes';

const PLAN_THANKSGIVING = 11;
/** That festival has pictures of its own; all others share theirs. */
export const isThanksgiving = (activityId: number): boolean => planOf(activityId) === PLAN_THANKSGIVING;
