import type { Feature } from '../../app/Feature';

export const card = {} satisfies Feature;
