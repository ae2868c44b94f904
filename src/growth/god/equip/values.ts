/** Extra attributes that a part can have. */
export const MAX_ADV_ATTRS = 10;
/** Items for one reroll of the values. */
export const XILIAN_COST_COUNT = 3;
/** The two faces of one page: what `SubGodEquipUI` is opened for. */
export const God_Reroll = 1;
export const God_Upstage = 2;
/** Kinds of a reroll: better values, or other attributes. */
export const Xilian_Pro = 1;
export const Xilian_Type = 2;
