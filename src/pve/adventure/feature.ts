import type { Feature } from '../../app/Feature';

export const adventure = {} satisfies Feature;
