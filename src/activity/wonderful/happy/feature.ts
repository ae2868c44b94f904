import type { Feature } from '../../../app/Feature';

export const happy = {
  // pending: `followUp` of `FightType_ChallengeActivity16`; its ladder is a `LadderTab`
} satisfies Feature;
