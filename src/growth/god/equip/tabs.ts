/** The tabs of the hub of god equipment. */
export const Tab_Upgrade = 72;
export const Tab_Xilian = 73;
export const Tab_Shengjie = 74;
export const Tab_Awake = 75;
