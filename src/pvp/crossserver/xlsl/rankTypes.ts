/** The rankings of the event, by the numbers in which they are asked for. */
/** The scores of the match that runs. */
export const RankType_Running = 0;
export const RankType_BossHurt = 1;
export const RankType_LastMatch = 2;
export const RankType_Group = 3;
/** The last place of the longest ranking. */
export const LAST_PLACE = 200;
