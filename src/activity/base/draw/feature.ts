import type { Feature } from '../../../app/Feature';

export const draw = {} satisfies Feature;
