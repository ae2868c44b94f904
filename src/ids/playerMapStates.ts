export const PlayerMapState_Idle = 0;
export const PlayerMapState_GoToTarget = 1;
export const PlayerMapState_Collecting = 2;
export const PlayerMapState_InBattle = 3;
export const PlayerMapState_ServerCollecting = 4;
