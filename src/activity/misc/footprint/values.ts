/** Milliseconds in which the ground turns away, and again in which the treasure turns up. */
export const HalfTurnTime = 180;
