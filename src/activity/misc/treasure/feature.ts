import type { Feature } from '../../../app/Feature';

export const miscTreasure = {} satisfies Feature;
