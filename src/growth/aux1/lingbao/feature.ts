import type { Feature } from '../../../app/Feature';

export const lingbao = {} satisfies Feature;
