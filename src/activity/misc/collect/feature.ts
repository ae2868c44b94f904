import type { Feature } from '../../../app/Feature';

export const collect = {} satisfies Feature;
