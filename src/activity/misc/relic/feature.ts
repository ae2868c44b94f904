import type { Feature } from '../../../app/Feature';

export const relic = {} satisfies Feature;
