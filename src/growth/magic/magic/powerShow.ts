/** What is seen of the magic power: ten balls stand in an arch about the pool in which their exp gathers. */

/** From the pool to each ball, clockwise from the right, in degrees. */
export const BEAM_ANGLES = [164, 186, 207, 230, 254, 282, 306, 330, 350, 12] as const;

/** How much of the line through the balls is seen while one ball after another awakens, in pixels. */
export const LINE_SIZES = [
  [353, 115],
  [353, 206],
  [353, 297],
  [353, 368],
  [353, 409],
  [353, 442],
  [437, 442],
  [503, 442],
  [533.3, 442],
  [550, 442],
] as const;

/** The clip on a ball that is awake. */
export const GLOW = 'UI_145';
export const BEAM = 'UI_146';
/** The clip on a ball that awakens. */
export const SPARK = 'UI_147';
export const WATER = 'UI_148';
/** The clip over the pool that is full. */
export const SURGE = 'UI_149';

/** How long the clip over the full pool lasts, in milliseconds. */
export const SURGE_LASTS = 400;
export const BEAM_LASTS = 350;
export const SPARK_LASTS = 400;
export const FLIGHT_LASTS = 800;
export const SURGE_AFTER_FLIGHT = 900;
