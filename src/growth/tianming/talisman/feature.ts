import type { Feature } from '../../../app/Feature';

export const talisman = {} satisfies Feature;
