import { goal, type GoalLine } from '../../common/claim/GoalLine';
import type { ActivityHandle } from './act';

interface Goals extends Omit<GoalLine, 'state' | 'claim'> {
  /** How far the player has come, and what the row wants. */
  have(id: number): number;
  need(id: number): number | undefined;
}
/** Rewards of an activity for what is reached in it; it knows itself what is taken and how to claim. */
export const activityLine = (activity: ActivityHandle, { have, need, ...line }: Goals): GoalLine => ({
  state: (id) => goal(have(id), need(id), activity.isTaken(id)),
  claim: (id) => activity.claim(id),
  ...line,
});
