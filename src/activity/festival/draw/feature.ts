import type { Feature } from '../../../app/Feature';

export const festivalDraw = {} satisfies Feature;
