import { UPGRADE_EXP } from '../../../common/growth/values';

/** From here on the types of enchantments mean percentages; no attribute has so high a number. */
export const attrCoefficient = 1000;
/** Experience of a slot for which it gets its attributes once. */
export const addExpCoefficient = UPGRADE_EXP;
/** Dearer than these nobody takes devices apart by mistake. */
export const PLAIN_QUALITIES: readonly number[] = [1, 2, 3, 4];
