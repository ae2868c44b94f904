import type { Feature } from '../../app/Feature';

export const firstRecharge = {} satisfies Feature;
