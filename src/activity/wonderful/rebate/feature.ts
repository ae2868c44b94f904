import type { Feature } from '../../../app/Feature';

export const rebate = {} satisfies Feature;
