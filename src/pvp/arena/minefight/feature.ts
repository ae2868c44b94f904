import type { Feature } from '../../../app/Feature';

export const mineFight = {
  // pending: `followUp` of `FightType_MineFightRob`
} satisfies Feature;
