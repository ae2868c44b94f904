import type { Feature } from '../../app/Feature';

export const mail = {} satisfies Feature;
