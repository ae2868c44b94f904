import { itemLike } from '../../sandbox/pictures/icons';
import type { Family } from '../../sandbox/pictures/ofFeatures';

export const families: Family[] = [
  [/^image\/forenotice\/zhuanzhi/, 104, 104, () => itemLike('blade', 200)],
  [/^image\/forenotice\/fengmo/, 104, 104, () => itemLike('talisman', 0)],
  [/^image\/forenotice\/feishengshilian/, 104, 104, () => itemLike('gourd', 200)],
  [/^image\/forenotice\/tianxiadiyi/, 104, 104, () => itemLike('scroll', 40)],
  [/^image\/forenotice\/kuafuzhengba/, 104, 104, () => itemLike('blade', 0)],
  [/^image\/forenotice\/sanjiebazhu/, 104, 104, () => itemLike('ring', 46)],
];
export const words = { zhuanzhi: '转职', fengmo: '封魔', tianxiadiyi: '天下第一', sanjiebazhu: '三界霸主' };
