import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/huashen';

export const huashen = {
  // pending: `skills` of `PSkillOwner_Huashen`: `passiveType`
  dots,
} satisfies Feature;
