import { single } from '../../../platform/single';
import { challengeKinds } from './challengeKinds';

/** How far the player is in what a challenge activity looks at; other managers keep it. */
export class ChallengeGuanqiaMgr {
  static ins = single(() => new ChallengeGuanqiaMgr());
  getPassCount = (activityId: number): number => challengeKinds[activityId]?.have() ?? 0;
}
