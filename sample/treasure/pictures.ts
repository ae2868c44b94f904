/*
 * Pictures treasure icons as 76 by 76 items and supplies one label.
 */
import { item } from '../../sandbox/pictures/icons';
import type { Family } from '../../sandbox/pictures/ofFeatures';

export const families: Family[] = [[/^image\/xunbaoicon\//, 76, 76, item]];
export const words = { shoucixunbao: '首次寻宝' };
