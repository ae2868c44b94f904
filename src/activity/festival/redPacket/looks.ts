import { planOf } from '../../base/ActivityTimes';

const PLAN_THANKSGIVING = 11;
/** The plan is that of Thanksgiving, which has pictures of its own; all other festivals share theirs. */
export const isThanksgiving = (activityId: number): boolean => planOf(activityId) === PLAN_THANKSGIVING;
