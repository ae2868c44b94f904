import type { Feature } from '../../app/Feature';

export const advice = {} satisfies Feature;
