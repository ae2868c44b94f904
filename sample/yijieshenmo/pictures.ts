import { medal } from '../../sandbox/pictures/icons';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** The souls of the shenmo: dragon, tiger, sparrow, tortoise, qilin and winged snake. */
const souls = '龙虎雀龟麟蛇';
export const families: Family[] = [[/^image\/item\/1102[1-6]\b/, 76, 76, (icon) => medal(icon, souls[Number(icon.at(-1)) - 1])]];
