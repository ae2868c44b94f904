import type { Feature } from '../../../app/Feature';

export const quanmin = {} satisfies Feature;
