// What badges call one destiny, and what can be done for it.
export const Dot_Destiny = 1;
export const Dot_DestinyActive = 2;
export const Dot_DestinyLevel = 3;
export const Dot_DestinyConnect = 4;
