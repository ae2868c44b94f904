// What badges call the parts of one kun that is awakened.
export const Dot_AwakeDraw = 1;
export const Dot_AwakeActive = 2;
export const Dot_AwakeReward = 3;
/** Lit when any of the others is. */
export const Dot_AwakeAny = 4;
