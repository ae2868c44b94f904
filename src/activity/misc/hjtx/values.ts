/** Cells of a layer; the piece begins on the first, 0. */
export const PosNum = 16;
/** Milliseconds a cell. */
export const WalkSpeed = 300;
/** Milliseconds for which the die rolls. */
export const RollTime = 900;
/** Milliseconds in which what lay on a cell fades. */
export const ItemFadeInT = 200;
/** The cell components of the next layer are numbered from here on. */
export const NextLayerAddIndex = 100;
/** Height of a layer in pixels. */
export const NextLayerMovePosY = 560;
/** Milliseconds in which the next layer comes down. */
export const NextLayerMoveTime = 1200;
/** The item that stands for an unknown find, which shows only when the piece has come. */
export const WhyGridId = 99;
/** The scale of the base under most cells; every fifth has a full one. */
export const SMALL_BASE = 0.7;
