import type { Feature } from '../../../app/Feature';

export const tiannv = {
  // pending: `skills` of `AuxType_tiannv`: `activeRow`, `targets`, `dmgRate`, `dmgAdd`, `activeNameUrl`
  // pending: `allies`: the tiannv
} satisfies Feature;
