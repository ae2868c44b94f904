import type { Feature } from '../../../app/Feature';

export const lingjie = {
  // pending: `skills` of `PSkillOwner_Lingjie`: `passiveType`
} satisfies Feature;
