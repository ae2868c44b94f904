import type { Feature } from '../../../app/Feature';

export const jigsaw = {} satisfies Feature;
