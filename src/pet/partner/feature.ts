import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/partner';

export const partner = {
  // pending: `skills` of `AuxType_partner`: `activeRow`, `targets`, `dmgRate`, `dmgAdd`
  // pending: `allies`: the partners of the line-up
  dots,
} satisfies Feature;
