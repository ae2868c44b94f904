import type { Feature } from '../../../app/Feature';

export const peach = {} satisfies Feature;
