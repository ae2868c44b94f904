import type { Feature } from '../../../app/Feature';

export const xianmo = {} satisfies Feature;
