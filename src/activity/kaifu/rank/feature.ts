import type { Feature } from '../../../app/Feature';

export const kaifuRank = {} satisfies Feature;
