import type { Feature } from '../../../app/Feature';

export const flyUpFight = {
  // pending: `followUp` of `FightType_FlyUpFight`
} satisfies Feature;
