import type { Feature } from '../../../app/Feature';

export const weekend = {} satisfies Feature;
