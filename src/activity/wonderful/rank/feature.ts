import type { Feature } from '../../../app/Feature';

export const wonderfulRank = {} satisfies Feature;
