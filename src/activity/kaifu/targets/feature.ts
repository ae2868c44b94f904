import type { Feature } from '../../../app/Feature';

export const kaifuTargets = {
  // pending: `rewards` of kind 11, of the eight-day target
  // pending: `followUp` of `FightType_ChallengeActivity15` and `FightType_ChallengeActivity16`
} satisfies Feature;
