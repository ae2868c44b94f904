import type { Feature } from '../../../app/Feature';

export const expedition = {} satisfies Feature;
