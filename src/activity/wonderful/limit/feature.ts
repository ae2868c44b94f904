import type { Feature } from '../../../app/Feature';

export const limit = {} satisfies Feature;
