/** Points that each level of a supporter adds to the score of its beast. */
export const POINTS_PER_LV = 10;
export const SITES = 4;
/** A supporter that may not join yet comes so many points of capacity further down in the list. */
export const READY_FIRST = 1_000_000;
