import type { Feature } from '../../app/Feature';

export const lilian = {} satisfies Feature;
