import { goal, type GoalLine } from '../../common/claim/GoalLine';
import type { ActivityHandle } from './act';

interface Goals extends Omit<GoalLine, 'state' | 'claim'> {
  /** How far the player has come, and what the row wants. */
  have(id: number): number;
  need(id: number): number | undefined;
  /** Whether a row was taken, where the feature's own manager keeps that; else the activity's list knows. */
  taken?(id: number): boolean;
}
/** Rewards of an activity for what is reached in it. */
export const activityLine = (activity: ActivityHandle, { have, need, taken = activity.isTaken, ...line }: Goals): GoalLine => ({
  state: (id) => goal(have(id), need(id), taken(id)),
  claim: (id) => activity.claim(id),
  ...line,
});
