import type { Feature } from '../../app/Feature';

export const achieve = {} satisfies Feature;
