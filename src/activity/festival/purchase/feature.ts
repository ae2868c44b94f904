import type { Feature } from '../../../app/Feature';

export const festivalPurchase = {} satisfies Feature;
