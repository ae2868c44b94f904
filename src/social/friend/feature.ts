import type { Feature } from '../../app/Feature';

export const friend = {} satisfies Feature;
