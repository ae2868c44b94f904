import type { Feature } from '../../../app/Feature';

export const wonderfulDraw = {} satisfies Feature;
