import type { Feature } from '../../app/Feature';

export const hefu = {} satisfies Feature;
