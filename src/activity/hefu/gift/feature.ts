import type { Feature } from '../../../app/Feature';

export const hefuGift = {} satisfies Feature;
