// What badges call the parts of xiuchan: the first key of `genXiuchanDotType`. Those of talismans stand in `fuzhou/tabs.ts`.
/** With a track behind it, that track alone. */
export const Dot_Xiuchan = 1;
export const Dot_Tizhi = 4;
/** Behind `Dot_Tizhi`, with the id of one. */
export const Dot_TizhiActive = 3;
export const Dot_TizhiLevel = 4;
