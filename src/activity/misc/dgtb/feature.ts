import type { Feature } from '../../../app/Feature';

export const dgtb = {
  // pending: `followUp` of `FightType_DGTB`
} satisfies Feature;
