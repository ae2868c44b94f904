import type { Feature } from '../../../app/Feature';

export const shenyin = {} satisfies Feature;
