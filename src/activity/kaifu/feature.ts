import type { Feature } from '../../app/Feature';

export const kaifu = {} satisfies Feature;
