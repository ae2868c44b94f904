import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magic';

export const magic = {
  // pending: `skills` of `PSkillOwner_Magic`: `passiveType`
  dots,
} satisfies Feature;
