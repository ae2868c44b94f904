import type { Feature } from '../../app/Feature';

export const quiz = {} satisfies Feature;
