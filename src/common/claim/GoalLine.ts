import type { Params } from '../../app/contracts';
import { requestOnce } from '../../boot/NetMsgHdlr';
import type { RewardList } from '../item/records';
import { sortBy } from '../lists/sortBy';

export type ClaimState = 'ready' | 'locked' | 'taken';
/** A request that is still to be sent. A reward exists once, so a second tap before the answer asks for nothing. */
export type Claim = () => void;

/** Rewards, each for something that the player reaches. One record serves the list, its order, its rows (`ClaimRow_IR`) and its badge. */
export interface GoalLine {
  ids(): readonly number[];
  /** Most often `goal(...)` or `payout(...)`. */
  state(id: number): ClaimState;
  reward(id: number): RewardList;
  /** Markup. */
  text?(id: number): string;
  /** `(id) => claimBy(NetMsg_ACTIVITY_ActivityGet, { activityId, cfgId: id })`. */
  claim(id: number): Claim;
  /** What a tap does on a row that is not reached; without it the button is dead. */
  below?(id: number): void;
  /** Added to the id for the order: `{ taken: 100000 }` puts taken rows last, `{ ready: -1000 }` ready ones first. */
  weights?: Readonly<Partial<Record<ClaimState, number>>>;
  /** Takes the place of the id in the order. */
  place?(id: number): number;
}
/** A row of its list. */
export interface ClaimEntry<Line extends GoalLine = GoalLine> {
  line: Line;
  id: number;
}

/** What is taken stays taken; a goal that no row tells is never reached. */
export const goal = (have: number, need: number | undefined, taken: boolean): ClaimState =>
  taken ? 'taken' : need !== undefined && have >= need ? 'ready' : 'locked';

/** A reward that comes once for each payment, up to `times`; 0 is without limit. */
export function payout(paid: number, rewarded: number, times: number): ClaimState {
  if (times > 0 && rewarded >= times) return 'taken';
  return paid > rewarded ? 'ready' : 'locked';
}

export const claimBy =
  <Id extends number>(request: Id, params: Params<Id>): Claim =>
  () =>
    requestOnce(request, params);

/** For badges; it loads no panel. */
export const anyReady = (line: GoalLine): boolean => line.ids().some((id) => line.state(id) === 'ready');

/** The rows in the order in which the player sees them. */
export function claimRows<Line extends GoalLine>(line: Line): ClaimEntry<Line>[] {
  const weight = (id: number): number => (line.place?.(id) ?? id) + (line.weights?.[line.state(id)] ?? 0);
  return sortBy(line.ids(), weight).map((id) => ({ line, id }));
}
