/** The tabs of the hub of what makes a role divine. */
export const Tab_Jingling = 119;
export const Tab_Shenbing = 120;
export const Tab_Medicine = 121;
export const Tab_Meridian = 122;
