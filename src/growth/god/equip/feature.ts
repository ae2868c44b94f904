import type { Feature } from '../../../app/Feature';

export const godEquip = {} satisfies Feature;
