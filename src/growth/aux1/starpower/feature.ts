import type { Feature } from '../../../app/Feature';

export const starpower = {} satisfies Feature;
