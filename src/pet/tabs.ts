/** The tabs of the pet panel ... */
export const Tab_PetUp = 20;
export const Tab_PetSkill = 21;
export const Tab_Tongling = 22;
export const Tab_Shouhun = 23;
/** The tab of the pets in the hub of bonds. */
export const Tab_JibanPet = 624;
/** ... and of the panel in which one pet learns to fly. */
export const Tab_PetFly = 26;
export const Tab_PetRecover = 27;
/** The tabs that raise the ordinary neidans of pets, and the exclusive ones. */
export const Tab_NeidanUpgrade = 28;
export const Tab_NeidanStage = 29;
export const Tab_ExcNeidanUpgrade = 30;
export const Tab_ExcNeidanStage = 31;
/** The tab with the book of all pets. */
export const Tab_Tujian = 24;
export const Tab_GodPet = 25;
