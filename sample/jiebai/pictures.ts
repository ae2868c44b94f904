import type { Family } from '../../sandbox/pictures/ofFeatures';
import { scenery } from '../../sandbox/pictures/scenery';
import titles from './tables/titleskin.json';

/** The houses of sworn friends. */
export const families: Family[] = [[/^ui\/68bg\/354bg_\d/, 560, 240, scenery]];

export const words = {
  '354putongjiebai': '普通结拜',
  '354zhogndangjiebai': '中档结拜',
  '354gaojijiebai': '高级结拜',
  '354haohuajiebai': '豪华结拜',
  ...Object.fromEntries(Object.entries(titles).map(([id, { name }]) => [id, name])),
};
