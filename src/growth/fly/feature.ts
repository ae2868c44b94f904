import type { Feature } from '../../app/Feature';

export const fly = {} satisfies Feature;
