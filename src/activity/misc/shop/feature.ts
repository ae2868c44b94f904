import type { Feature } from '../../../app/Feature';

export const miscShop = {} satisfies Feature;
