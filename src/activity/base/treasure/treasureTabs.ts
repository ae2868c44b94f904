/** The page of the treasure hunt. */
export const Tab_Treasure = 225;
/** The dials, side by side in a panel of their own. */
export const Tab_LuckyDial = 226;
export const Tab_GodPetDial = 227;
export const Tab_GodEquipDial = 228;
