import type { Feature } from '../../../app/Feature';

export const escort = {} satisfies Feature;
