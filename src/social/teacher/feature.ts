import type { Feature } from '../../app/Feature';

export const teacher = {} satisfies Feature;
