/** What happens to a buff, as the server says it; 0: it comes. */
export const Status_Changed = 1;
export const Status_Removed = 2;

/** Types whose values are a shield's limit and what it still holds. */
export const shields: readonly number[] = [401, 406, 415];
/** Bombs: their effect is seen once, and a turn that sets one takes longer. */
export const playedOnce: readonly number[] = [407, 409];
export const Type_Huashen = 501;

/** Where a buff is drawn; anything else is at the feet. */
export const Pos_Head = 1;
export const Pos_Middle = 3;
export const FRAME_RATE = 10;
