/*
 * Draws the two buttons of the points rank, an icon above a caption.
 */
import { write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

const icon = (kind: 'gem' | 'chest', text: string): KitPart => ({
  size: [78, 91],
  draw(pen, w, h) {
    // The icon gets a square of 78 by 78, leaving 13 below for the caption.
    itemLike(kind, 40)(pen, w, w);
    write(pen, text, w / 2, h - 11, 17, '#ffe9b0', '#1c1410');
  },
});

export const parts: Record<string, KitPart> = { consumerank_score: icon('gem', '豪礼积分'), consumerank_shop: icon('chest', '积分商城') };
