import type { Feature } from '../../app/Feature';

export const fly = {
  // pending: `skills` of `PSkillOwner_FlyTalent`: `passiveType`
} satisfies Feature;
