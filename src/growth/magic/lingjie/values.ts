/** How many of its item activate a ring, and how many enchant it once. */
export const LINGJIE_ACTIVE_CNT = 1;
export const LINGJIE_FUMO_CNT = 2;
/** Both attributes, or the effect. */
export const MAX_ATTR_LOCK_CNT = 2;

/** Where the reinforcing material stands beside the blessing, and alone. */
export const LINGJIE_COMP_X = 132;
export const LINGJIE_COMP_CENTER_X = 232;

/** Of what attributes gain, on dark ground. */
export const GREEN = '8dff7a';
