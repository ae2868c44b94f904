import type { Feature } from '../../../app/Feature';

export const festivalBoss = {} satisfies Feature;
