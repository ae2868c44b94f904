import type { Feature } from '../../app/Feature';

export const boss = {} satisfies Feature;
