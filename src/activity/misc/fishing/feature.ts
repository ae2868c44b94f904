import type { Feature } from '../../../app/Feature';

export const fishing = {} satisfies Feature;
