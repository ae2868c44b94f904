import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/xingjun';

export const xingjun = {
  // pending: `skills` of `AuxType_xingjun` and `PSkillOwner_Xingjun2`: `activeRow`, `dmgRate`, `dmgAdd`, `passiveType`, and `passiveNameUrl` of the second
  // pending: `allies`: the xingjun of the line-up
  dots,
} satisfies Feature;
