import type { Feature } from '../../../app/Feature';

export const lingmai = {
  // pending: `followUp` of `FightType_Lingmai`
} satisfies Feature;
