/** pending */
export const getOpenDay = (_activityId: number): number => 1;
/**
 * Gives 1 for each activity; the id is not read.
 */
export const getKaifuOpenDay = (_activityId: number): number => 1;
export const getDiffDays = (_time1: number, _time2: number): number => 0;
