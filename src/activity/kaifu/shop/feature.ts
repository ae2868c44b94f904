import type { Feature } from '../../../app/Feature';

export const kaifuShop = {} satisfies Feature;
