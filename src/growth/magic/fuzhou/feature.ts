import type { Feature } from '../../../app/Feature';

export const fuzhou = {} satisfies Feature;
