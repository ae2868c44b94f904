import type { Feature } from '../../../app/Feature';

export const wonderfulShop = {} satisfies Feature;
