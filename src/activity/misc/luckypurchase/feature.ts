/*
 * Registers an empty feature, without panels, handlers or tabs.
 */
import type { Feature } from '../../../app/Feature';

export const luckyPurchase = {} satisfies Feature;
