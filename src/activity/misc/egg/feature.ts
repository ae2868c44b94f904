import type { Feature } from '../../../app/Feature';

export const egg = {} satisfies Feature;
