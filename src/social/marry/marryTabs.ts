/** The tabs of the marriage hub. */
export const Tab_Marry = 329;
export const Tab_MarryHouse = 330;
export const Tab_JieBai = 331;
export const Tab_Teacher = 332;
