import { item } from '../pictures/icons';
import type { Family } from '../pictures/ofFeatures';

export const families: Family[] = [[/^image\/xunbaoicon\//, 76, 76, item]];
export const words = { shoucixunbao: '首次寻宝' };
