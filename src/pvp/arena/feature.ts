import type { Feature } from '../../app/Feature';

export const arena = {} satisfies Feature;
