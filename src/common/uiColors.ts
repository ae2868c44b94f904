/** The text colours that all panels share. The `_STR` forms are for font tags. */
export const GREEN_COLOR1_STR = '0b9f00';
export const RED_COLOR1_STR = 'db0101';
export const GREY_COLOR1_STR = '8a8178';
export const BROWN_COLOR1_STR = '6b3f1d';
/** The colour of a label from the six digits of a font tag. */
export const hexColor = (digits: string): number => parseInt(digits, 16);

/** Enough: the owned count reaches the cost, the condition is met. */
export const GREEN_COLOR1 = hexColor(GREEN_COLOR1_STR);
/** Not enough. */
export const RED_COLOR1 = hexColor(RED_COLOR1_STR);
/** Not active yet. */
export const GREY_COLOR1 = hexColor(GREY_COLOR1_STR);
/** A cost that can be paid, an active attribute. */
export const BROWN_COLOR1 = hexColor(BROWN_COLOR1_STR);
/** On the dark overlays of the maps: reached, and not reached. */
export const GREEN_COLOR2 = 0x3dff2e;
export const RED_COLOR2 = 0xff4a3d;
export const ORANGE_COLOR = 0xe26c03;

/** The places 1, 2, 3 and the rest. */
export const RANK_COL1 = 0xe60404;
export const RANK_COL2 = 0xfa01fd;
export const RANK_COL3 = 0x0188b5;
export const RANK_COL_OTHER = 0x884803;
const MEDAL_COLORS = [RANK_COL1, RANK_COL2, RANK_COL3];
export const rankColor = (rank: number): number => MEDAL_COLORS[rank - 1] ?? RANK_COL_OTHER;
