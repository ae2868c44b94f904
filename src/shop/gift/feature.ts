import type { Feature } from '../../app/Feature';

export const gift = {} satisfies Feature;
