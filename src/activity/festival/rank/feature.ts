import type { Feature } from '../../../app/Feature';

export const festivalRank = {} satisfies Feature;
