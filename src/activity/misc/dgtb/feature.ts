import type { Feature } from '../../../app/Feature';

export const dgtb = {} satisfies Feature;
