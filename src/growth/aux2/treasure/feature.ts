import type { Feature } from '../../../app/Feature';

export const aux2Treasure = {} satisfies Feature;
