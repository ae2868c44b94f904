/** The tabs of the adventure hall. */
export const Tab_TSLX = 401;
export const Tab_Expedition = 402;
export const Tab_Lingmai = 403;
export const Tab_Yaowangta = 404;
export const Tab_MineFight = 405;
export const Tab_JZWD = 406;
