import type { Feature } from '../../../app/Feature';

export const buyFootprint = {} satisfies Feature;
