import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/syzygy';

export const syzygy = {
  // pending: `skills` of `AuxType_heti`, `SkillOwner_SyzygySkin` and `PSkillOwner_SyzygySkin`: `activeRow`, `passiveType`, `passiveNameUrl`
  dots,
} satisfies Feature;
