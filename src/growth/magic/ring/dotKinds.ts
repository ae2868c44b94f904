/** Badges of one magic ring: the one of the ring over those of what can be done with it. */
export const Dot_Ring = 2;
export const Dot_RingActive = 4;
export const Dot_RingUp = 5;
export const Dot_RingFeed = 6;
export const Dot_RingLight = 7;
