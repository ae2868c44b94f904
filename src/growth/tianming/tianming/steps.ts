/** What `TmQishouUpgradeReq` raises. */
export const Raise_Levels = 1;
export const Raise_Shouling = 2;
export const Raise_Hunhuo = 3;
export const Raise_Stage = 4;
/** How a beast comes: after its waiting time, or at once with its item. */
export const Active_Simple = 1;
export const Active_Best = 2;
