import type { Feature } from '../../../app/Feature';

export const hjtx = {} satisfies Feature;
