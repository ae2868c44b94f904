import { box, fill, shape, write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const levelRow = (colour: string): KitPart => ({
  size: [140, 52],
  grid: [12, 12, 116, 28],
  draw: (pen, w, h) => fill(box(pen, 2, 2, w - 4, h - 4, 8), colour),
});
/** The levels under a kind of gem, and the ribbon on the one that is set. */
export const parts: Record<string, KitPart> = {
  '276yeqian_weixuanzhong': levelRow('#e8d5a4'),
  '276yeqian_xuanzhong': levelRow('#fff3c8'),
  '276yixiangqian': {
    size: [76, 47],
    draw: (pen, w, h) => {
      fill(shape(pen, [0, 14], [w, 14], [w - 10, h / 2 + 2], [w, h - 10], [0, h - 10], [0, 14]), '#b43a2e');
      write(pen, '已镶嵌', w / 2 - 4, h / 2 + 2, 17, '#fff3dc');
    },
  },
};
/** A kind of gem has one colour, and three levels. */
export const families: Family[] = [[/^image\/item\/101[1-4]\d\b/, 76, 76, (id) => itemLike('gem', Math.floor((Number(id) - 10111) / 3) * 30)]];
