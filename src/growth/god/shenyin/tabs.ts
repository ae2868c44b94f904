/** The pages of `ShenyinUI`. */
export const Tab_Shenyin = 1;
export const Tab_Zhenwei = 2;
export const Tab_Zhenling = 3;
export const Tab_Zhenqi = 4;
