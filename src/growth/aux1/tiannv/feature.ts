import type { Feature } from '../../../app/Feature';

export const tiannv = {} satisfies Feature;
