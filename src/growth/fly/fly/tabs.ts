/** The pages of `FlyUI`. */
export const Tab_Fly = 1;
export const Tab_Hunli = 2;
export const Tab_Talent = 3;
export const Tab_FlyEquip = 4;
export const Tab_Huashen = 5;
