/*
 * Draws the buttons, flags and captions of the recharge panels. Prices and VIP picture names are
 * read from the tables when the module loads, so a new row there gets its picture without a change
 * here.
 */
import { box, type Drawing, fade, fill, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import { column, number, rowIds } from '../../sandbox/server/tables';

/** A gold button with its price. */
const priceButton =
  (price: number): Drawing =>
  (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 3, 12), fade(pen, [0, 0, 0, h], '#fff0b5', '#c98a2c'));
    write(pen, `${price}元`, w / 2, h / 2, 26, '#5b3208');
  };
const prices = rowIds('rechargedetail').map((id) => number('rechargedetail', id, 'price'));
/**
 * The price is part of the picture's name, so a price of 6 gives `100anniu6`. Products with the
 * same price share one entry, which does no harm because they are drawn alike.
 */
const priceButtons = prices.map((price): [string, KitPart] => [`100anniu${price}`, { size: [140, 52], draw: priceButton(price) }]);

/** A small flag with a word. */
const flag = (text: string, colour: string): KitPart => ({
  size: [16 + 18 * text.length, 26],
  draw: (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 6), colour);
    write(pen, text, w / 2, h / 2, 18, '#fffaf0');
  },
});
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(priceButtons),
  offer_rare: flag('稀有', '#b4432e'),
  offer_top: flag('最高档', '#8a4fb0'),
  offer_best: flag('推荐', '#b4432e'),
  offer_gain: flag('得', '#2f7a4a'),
};

const levels = rowIds('rechargevip').map((lv) => [
  [column<string>('rechargevip', lv, 'lv_image'), `VIP ${lv}`],
  [column<string>('rechargevip', lv, 'title_image'), '尊享特权'],
  [column<string>('rechargevip', lv, 'desc_image'), `VIP${lv}礼包`],
]);
/**
 * Each level yields three pairs of picture and caption; `flat` removes the grouping by level
 * before they become one record.
 */
export const words: Record<string, string> = Object.fromEntries(levels.flat());
export const tags = {
  shouchongshuangbei: '首充双倍',
  dangwei_yueka: '月卡',
  dangwei_zhouka: '周卡',
  dangwei_zhongshenka: '终身卡',
  cicijiazeng: '次次加赠',
  zhuanshulibao: '专属礼包',
};
