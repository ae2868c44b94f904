import type { Feature } from '../../../app/Feature';

export const fuling = {} satisfies Feature;
