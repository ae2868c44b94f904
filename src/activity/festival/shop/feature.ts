import type { Feature } from '../../../app/Feature';

export const festivalShop = {} satisfies Feature;
