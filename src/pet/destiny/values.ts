/** The label that tells how often a step has counted: pixels from the middle of the exp bar, and where it ends. */
export const CRIT = { left: 45, above: 80, color: 0xff6000, size: 28, rise: 20, end: 50 };
/** Milliseconds of its three phases. */
export const CRIT_MS = { grow: 150, wait: 150, fade: 300 };
/** The frame rate of the spirits' clips. */
export const FRAME_RATE = 12;
/** Pixels by which the plate behind a name is wider than the name. */
export const BESIDE_NAME = 10;
/** Pixels between two parts of a tip. */
export const TIP_GAP = 20;
