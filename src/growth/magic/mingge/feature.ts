import type { Feature } from '../../../app/Feature';

export const mingge = {} satisfies Feature;
