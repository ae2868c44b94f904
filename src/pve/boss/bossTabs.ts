/** The tabs of the boss hall. */
export const Tab_DailyBoss = 45;
export const Tab_WorldBoss = 46;
export const Tab_WildBoss = 47;
export const Tab_TreasureLeader = 48;
export const Tab_Liudaolunhui = 49;
