/** What the main player does on a map. */
export const PlayerMapState_Idle = 0;
export const PlayerMapState_GoToTarget = 1;
export const PlayerMapState_Collecting = 2;
export const PlayerMapState_InBattle = 3;
/** The server says that it collects; automatic modes wait until that ends. */
export const PlayerMapState_ServerCollecting = 4;
