import type { Feature } from '../../../app/Feature';

export const hefuDraw = {} satisfies Feature;
