import type { Feature } from '../../../app/Feature';

export const kaifuSingle = {} satisfies Feature;
