import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/faxiang';

export const faxiang = {
  // pending: `skills` of `AuxType_faxiang`: `activeRow`, `activeNameUrl`, `targets` (of fabao skills too), `getBaseHp`
  // pending: `allies`: the faxiang, with the round in which it acts
  dots,
} satisfies Feature;
