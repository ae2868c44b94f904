import type { Feature } from '../../app/Feature';

export const play = {} satisfies Feature;
