/** The pages of `MagicUI`. */
export const Tab_Magic = 1;
export const Tab_Zhenfa = 2;
export const Tab_Ring = 3;
export const Tab_Power = 4;
