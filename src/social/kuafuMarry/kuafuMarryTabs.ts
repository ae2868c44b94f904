/** The pages of the wedding of several servers. */
export const Tab_Queqiao = 621;
export const Tab_Yingqin = 622;
export const Tab_Hall = 623;
