import type { Feature } from '../../../app/Feature';

export const festivalRecharge = {} satisfies Feature;
