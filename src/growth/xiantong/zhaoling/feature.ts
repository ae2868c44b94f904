import type { Feature } from '../../../app/Feature';

export const zhaoling = {} satisfies Feature;
