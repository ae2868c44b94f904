import type { Feature } from '../../app/Feature';

export const festival = {} satisfies Feature;
