import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tianxian';

export const tianxian = {
  // pending: `skills` of `AuxType_tianxian` and `PSkillOwner_Tianxian2`: `activeRow`, `dmgRate`, `dmgAdd`, `passiveType`, `passiveNameUrl`
  // pending: `allies`: the tianxian of the line-up
  dots,
} satisfies Feature;
