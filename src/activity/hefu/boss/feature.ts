import type { Feature } from '../../../app/Feature';

export const hefuBoss = {
  // pending: `followUp` of `FightType_HefuBoss`
} satisfies Feature;
