import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/neidan';

export const neidan = {
  // pending: `skills` of `PSkillOwner_PetExcNeidan`: `passiveType`, `passiveNameUrl`
  // pending: `bags` of neidans, ordinary and exclusive ones
  dots,
} satisfies Feature;
