import type { Feature } from '../../../app/Feature';

export const tjhl = {} satisfies Feature;
