import type { Feature } from '../../../app/Feature';

export const mineFight = {} satisfies Feature;
