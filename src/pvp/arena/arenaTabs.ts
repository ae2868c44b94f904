/** The tabs of the arena hall. */
export const Tab_Arena = 144;
export const Tab_TXDY = 145;
export const Tab_KingFight = 146;
export const Tab_TTBZ = 147;
export const Tab_FlyUpFight = 148;
export const Tab_KFBZ = 149;
export const Tab_Xianmo = 150;
