import type { Feature } from '../../app/Feature';

export const marketing = {} satisfies Feature;
