import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/yuhun';

export const yuhun = {
  // pending: `skills` of `PSkillOwner_YuhunSuit`: `passiveType`, `passiveNameUrl`
  dots,
} satisfies Feature;
