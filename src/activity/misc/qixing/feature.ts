import type { Feature } from '../../../app/Feature';

export const qixing = {} satisfies Feature;
