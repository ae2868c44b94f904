import type { Feature } from '../../app/Feature';

export const auction = {} satisfies Feature;
