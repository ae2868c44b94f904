import type { Feature } from '../../../app/Feature';

export const flyEquip = {} satisfies Feature;
