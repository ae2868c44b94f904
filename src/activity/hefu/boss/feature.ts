import type { Feature } from '../../../app/Feature';

export const hefuBoss = {} satisfies Feature;
