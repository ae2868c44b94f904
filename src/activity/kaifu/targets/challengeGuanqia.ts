/*
 * Turns table rows into claimable goals: a row leads to its activity, the activity to a kind in
 * challengeKinds, and the kind decides how progress is compared, worded and continued. State is
 * worked out at each call from the managers, so nothing is cached here.
 */
import { SN } from '../../../boot/SN';
import type { ClaimState, GoalLine } from '../../../common/claim/GoalLine';
import { act } from '../../base/act';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { ChallengeGuanqiaCfg } from './ChallengeGuanqiaCfg';
import { ChallengeGuanqiaMgr } from './ChallengeGuanqiaMgr';
import { challengeKinds } from './challengeKinds';

const cfg = (): ChallengeGuanqiaCfg => ChallengeGuanqiaCfg.ins();

function isReached(id: number): boolean {
  const activityId = cfg().getActivityId(id);
  const limit = cfg().getLimit(id);
  const have = ChallengeGuanqiaMgr.ins().getPassCount(activityId);
  if (limit === undefined) return false;
  const { reached } = challengeKinds[activityId] ?? {};
  // A lower place is better: with a limit of 10, places 1 to 10 reach the goal and 11 does not.
  if (reached === 'place') return have > 0 && have <= limit; // 0: never fought
  // With a limit of 5, a kind marked beyond needs 6, while the others are content with 5.
  return reached === 'beyond' ? have > limit : have >= limit;
}
/**
 * Claimed is asked first, so a claimed goal stays taken even if the player's standing drops later.
 */
const stateOf = (id: number): ClaimState => (KaifuActivityMgr.ins().isInChallengeGift(id) ? 'taken' : isReached(id) ? 'ready' : 'locked');

/** Text of a goal, or with -1 of how far the player is. */
export function challengeText(activityId: number, value: number): string {
  const kind = challengeKinds[activityId];
  const shown = value === -1 ? ChallengeGuanqiaMgr.ins().getPassCount(activityId) : value;
  if (kind?.reached === 'place' && !shown) return SN.GS('rank_not_listed');
  return kind?.text(shown) ?? '';
}

/** Goals in the kind of fight that has its turn. */
export const challengeGuanqia: GoalLine = {
  ids: () => cfg().getAllIds(KaifuActivityMgr.ins().getChallengeActivityId()),
  state: stateOf,
  reward: (id) => cfg().getReward(id),
  // A row without a limit is worded with 0, and isReached keeps it locked.
  text: (id) => challengeText(cfg().getActivityId(id), cfg().getLimit(id) ?? 0),
  claim: (id) => act(cfg().getActivityId(id)).claim(id),
  below: (id) => challengeKinds[cfg().getActivityId(id)]?.go(),
  weights: { taken: 100000 },
};
