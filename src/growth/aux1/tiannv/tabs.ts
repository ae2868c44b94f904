/** The tabs of the tiannv's panel: her four kinds, and her stars. */
export const Tab_Tiannv = 32;
export const Tab_Xianqi = 33;
export const Tab_Huanian = 34;
export const Tab_Lingqi = 35;
export const Tab_StarPower = 36;
