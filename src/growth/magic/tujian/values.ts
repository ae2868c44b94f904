/** Seconds that a decomposition is shown before it is asked for. */
export const DECOMPOSE_TICK = 1.5;
/** Seconds until the whole group of cards flares up. */
export const DECOMPOSE_UI_129_TICK = 0.8;
/** The suit tip's frame while it shows one suit only. */
export const FRM_IMG_H2 = 245;
