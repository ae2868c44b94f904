/** Lights of one light-up level of a ring; when all are lit, a break opens the next level. */
export const LIGHT_NUM = 6;
/** From this quality on a ring's skill works. */
export const SKILL_QUALITY = 3;
/** Frames of a ring's model in a second. */
export const RING_FRAME_RATE = 12;
/** Materials that the feeding panel has room for. */
export const FOOD_SLOTS = 6;
/** Milliseconds for which the player sees the particles before the ring eats. */
export const FEED_SHOW = 500;
