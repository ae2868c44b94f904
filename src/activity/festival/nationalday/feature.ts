import type { Feature } from '../../../app/Feature';

export const nationalDay = {} satisfies Feature;
