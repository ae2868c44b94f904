import type { Feature } from '../../../app/Feature';

export const treasure = {} satisfies Feature;
