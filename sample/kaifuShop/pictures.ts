/*
 * Draws the mark that stands before prices in money, and holds the Chinese captions of the growth
 * lines.
 */
import { disc, fill, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** Before a price in money. */
const yuan: KitPart = {
  size: [26, 26],
  draw: (pen, w, h) => {
    // Goes first, as the sign is written over it. A width of 26 makes the radius 12.
    fill(disc(pen, w / 2, h / 2, w / 2 - 1), '#b4432e');
    write(pen, '￥', w / 2, h / 2, 18, '#fffaf0');
  },
};
export const parts = { mark_yuan: yuan };

/** The growth lines of the days. */
export const words = {
  kaifu_zuoqi: '坐骑进阶',
  kaifu_jingling: '精灵进阶',
  kaifu_shenbing: '神兵进阶',
  kaifu_yuyi: '羽翼进阶',
  kaifu_tongling: '通灵进阶',
  kaifu_xianwei: '仙位进阶',
  kaifu_fazhen: '法阵进阶',
  kaifu_shouhun: '兽魂进阶',
};
