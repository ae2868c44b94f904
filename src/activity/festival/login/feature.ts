import type { Feature } from '../../../app/Feature';

export const festivalLogin = {} satisfies Feature;
