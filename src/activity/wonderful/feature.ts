import type { Feature } from '../../app/Feature';

export const wonderful = {} satisfies Feature;
