import type { Feature } from '../../../app/Feature';

export const huigui = {} satisfies Feature;
