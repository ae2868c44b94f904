import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/fengmo';

export const fengmo = {
  // pending: `skills` of `PSkillOwner_FmSystem`: `passiveType`, `passiveNameUrl`
  dots,
} satisfies Feature;
