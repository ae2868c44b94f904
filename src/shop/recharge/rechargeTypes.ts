/** Kinds of products; all others are offers that panels of their own sell. */
export const Recharge_WeekCard = 2;
export const Recharge_MoonCard = 3;
export const Recharge_LifeLongCard = 5;

/** Gold that may be bought again at once, with a bonus for the first purchase. */
export const isCommonTier = (type: number): boolean => type === 1 || type === 6;
