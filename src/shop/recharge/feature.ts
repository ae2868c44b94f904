import type { Feature } from '../../app/Feature';

export const recharge = {} satisfies Feature;
