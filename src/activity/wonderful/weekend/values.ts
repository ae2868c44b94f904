/** Cells of the round board; the first, 0, is its start. */
export const PosNum = 24;
/** Pixels from a cell's corner down to where the piece stands on it. */
export const HeadGrpYGap = -6;
/** Milliseconds a cell. */
export const WalkSpeed = 260;
/** Milliseconds in which an item comes or goes. */
export const ItemFadeInT = 200;
/** Milliseconds from one cell to the next while a new round is laid out. */
export const AppearItemGapT = 40;
/** Milliseconds in which the word of doubled rewards appears. */
export const FadeOutT = 400;
/** Milliseconds for which the die rolls. */
export const ScrollTime = 900;

export const Tab_Board = 565;
export const Tab_Gifts = 566;
export const Tab_Rank = 567;
