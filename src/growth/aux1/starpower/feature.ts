import type { Feature } from '../../../app/Feature';

export const starpower = {
  // pending: `skills` of `PSkillOwner_TiannvStarPower`: `passiveType`, `passiveNameUrl`
} satisfies Feature;
