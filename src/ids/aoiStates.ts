/** What a player on a special map does, as the server says it. */
export const AoiState_Normal = 0;
export const AoiState_Fighting = 1;
export const AoiState_Dead = 2;
export const AoiState_Collecting = 3;
