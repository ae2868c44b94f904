import type { Feature } from '../../app/Feature';

export const team = {} satisfies Feature;
