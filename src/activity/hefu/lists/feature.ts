import type { Feature } from '../../../app/Feature';

export const hefuLists = {} satisfies Feature;
