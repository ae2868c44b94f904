import type { Feature } from '../../app/Feature';

export const guide = {} satisfies Feature;
