import type { Feature } from '../../../app/Feature';

export const lingjie = {} satisfies Feature;
