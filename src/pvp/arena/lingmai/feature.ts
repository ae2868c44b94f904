import type { Feature } from '../../../app/Feature';

export const lingmai = {} satisfies Feature;
