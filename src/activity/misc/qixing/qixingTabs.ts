/** Pages of the hub of the seven stars. */
export const Tab_QiXingLZ = 615;
export const Tab_QiXingRank = 616;
