/** Milliseconds until a load or a host's log-in that failed is tried again. */
export const RETRY_MS = 1000;

/** The map of a role about which nothing is known. */
export const FIRST_MAP = 1;

/** During a store review the services are not asked; their stand-in answers come after this delay. */
export const REVIEW_DELAY_MS = 500;
/** How much of a frame may go to what nobody waits for yet, in ms. */
export const FRAME_SHARE = 8;
/** How much of a frame goes to what the player waits for, in ms: the bars still move. */
export const LOADING_SHARE = 50;
