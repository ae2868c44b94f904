import type { Feature } from '../../../app/Feature';

export const lianchong = {} satisfies Feature;
