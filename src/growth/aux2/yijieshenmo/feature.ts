import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/yijieshenmo';

export const yijieshenmo = {
  // pending: `skills` of `AuxType_yijieshenmo`, `PSkillOwner_Yijieshenmo`, `PSkillOwner_Yijieshenmo2` and `PSkillOwner_Shenmo`: `activeRow`, `dmgRate`, `dmgAdd`, `passiveType`, `passiveNameUrl`
  // pending: `allies`: the shenmo of the line-up
  dots,
} satisfies Feature;
