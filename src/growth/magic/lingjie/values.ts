/** How many of its item activate a ring, and how many enchant it once. */
export const LINGJIE_ACTIVE_CNT = 1;
export const LINGJIE_FUMO_CNT = 2;
/** How many locks a ring can have: one for each attribute, or one for the effect. */
export const MAX_ATTR_LOCK_CNT = 2;

/** Where the reinforcing material stands beside the blessing (1), and alone (2). */
export const LINGJIE_COMP_X = 132;
export const LINGJIE_COMP_CENTER_X = 232;

/** The colour of an attribute's gain on dark ground. */
export const GREEN = '8dff7a';
