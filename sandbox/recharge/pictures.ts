/*
 * Turns the recharge tables into pictures and words once, when the module loads: `parts` holds a
 * button for each price, `words` the text for each image name.
 */
import { box, type Drawing, fade, fill, write } from '../pictures/draw';
import type { KitPart } from '../pictures/kit';
import { column, number, rowIds } from '../server/tables';

/** A gold button with its price. */
const priceButton =
  (price: number): Drawing =>
  (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 3, 12), fade(pen, [0, 0, 0, h], '#fff0b5', '#c98a2c'));
    write(pen, `${price}元`, w / 2, h / 2, 26, '#5b3208');
  };
/**
 * Rows with the same price end in one entry, since the price makes the key: 6 becomes `100anniu6`,
 * with 6元 on it.
 */
const prices = rowIds('rechargedetail').map((id) => number('rechargedetail', id, 'price'));
export const parts: Record<string, KitPart> = Object.fromEntries(
  prices.map((price) => [`100anniu${price}`, { size: [140, 52] as [number, number], draw: priceButton(price) }]),
);

const levels = rowIds('rechargevip').map((lv) => [
  [column<string>('rechargevip', lv, 'lv_image'), `VIP ${lv}`],
  [column<string>('rechargevip', lv, 'title_image'), `VIP${lv}特权`],
  [column<string>('rechargevip', lv, 'desc_image'), `VIP${lv}礼包`],
]);
/**
 * `flat` takes away the grouping by level and leaves the name and text pairs.
 */
export const words: Record<string, string> = {
  ...Object.fromEntries(levels.flat()),
  shouchongshuangbei: '首充双倍',
  chaozhi: '超值',
  cicijiazeng: '次次加赠',
  zhuanshulibao: '专属礼包',
  xiyou: '稀有',
  zuigaodang: '最高档',
  tuijian: '推荐',
  de: '得',
};
