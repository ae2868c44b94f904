import type { Feature } from '../../../app/Feature';

export const zcjb = {} satisfies Feature;
