import type { Feature } from '../../app/Feature';

export const marry = {} satisfies Feature;
