import type { Feature } from '../../../app/Feature';

export const happy = {} satisfies Feature;
