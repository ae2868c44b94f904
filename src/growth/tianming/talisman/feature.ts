import type { Feature } from '../../../app/Feature';

export const talisman = {
  // pending: `skills` of `AuxType_fabao`: `activeRow`, `activeNameUrl`, `passiveType`, `passiveNameUrl`
} satisfies Feature;
