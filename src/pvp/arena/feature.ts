import type { Feature } from '../../app/Feature';

export const arena = {
  // pending: `opponent` and `followUp` of `FightType_Arena`
  // pending: `rewards` of kind 6, the season's
} satisfies Feature;
