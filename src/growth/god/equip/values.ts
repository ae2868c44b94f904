/** Extra attributes that a part can have. */
export const MAX_ADV_ATTRS = 10;
/** Items for one reroll of the values. */
export const XILIAN_COST_COUNT = 3;
