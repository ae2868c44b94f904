/** A kind of product. */
export const Recharge_WeekCard = 2;

/** Gold that may be bought again at once, with a bonus for the first purchase. */
export const isCommonTier = (type: number): boolean => type === 1 || type === 6;
