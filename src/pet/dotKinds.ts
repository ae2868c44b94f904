// What badges call one pet, and what can be done for it.
export const Dot_Pet = 0;
export const Dot_PetLevel = 1;
export const Dot_PetActive = 2;
export const Dot_PetAptitude = 3;
export const Dot_PetFly = 4;
