import type { Feature } from '../../app/Feature';

export const adventure = {
  // pending: `rewards` of kind 13 and `followUp` of `FightType_JZWD`
} satisfies Feature;
