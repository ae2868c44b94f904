/** The tabs of the pet panel ... */
export const Tab_PetUp = 20;
export const Tab_PetSkill = 21;
export const Tab_Tongling = 22;
export const Tab_Shouhun = 23;
/** The pets in the hub of bonds. */
export const Tab_JibanPet = 624;
/** ... and of the panel in which one pet learns to fly. */
export const Tab_PetFly = 26;
export const Tab_PetRecover = 27;
