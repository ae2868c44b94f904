import type { Feature } from '../../../app/Feature';

export const miscGift = {} satisfies Feature;
