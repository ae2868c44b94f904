import type { Feature } from '../../app/Feature';

export const tower = {} satisfies Feature;
