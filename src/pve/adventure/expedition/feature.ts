import type { Feature } from '../../../app/Feature';

export const expedition = {
  // pending: `rewards` of kind 10; `followUp` of `FightType_Expedition`
} satisfies Feature;
