import type { Feature } from '../../app/Feature';

export const jiban = {} satisfies Feature;
