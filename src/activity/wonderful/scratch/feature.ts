import type { Feature } from '../../../app/Feature';

export const scratch = {} satisfies Feature;
