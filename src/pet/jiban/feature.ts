import type { Feature } from '../../app/Feature';

export const jiban = {
  // pending: `skills` of `PSkillOwner_PetJiban` and, for partners, of `AuxType_partner`: `passiveType`, `passiveNameUrl`
} satisfies Feature;
