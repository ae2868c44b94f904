/** Pages of ways to grow; the first three are also the `strengthenType` of their entries. */
export const Tab_Strengthen = 1;
export const Tab_Resources = 2;
export const Tab_Rewards = 3;
export const Tab_Strategy = 4;
