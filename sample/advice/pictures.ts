/*
 * Supplies pictures by name. Some parts are the shared ones of the kit under other names, others
 * are drawn here with a pen at the size that is asked for, and the paths under `image/stronger`
 * become jade icons whose symbol is the name itself.
 */
import { box, fill, write } from '../../sandbox/pictures/draw';
import { icon } from '../../sandbox/pictures/hudIcons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import type { SymbolName } from '../../sandbox/pictures/symbols';

/** Each is named by its symbol. */
export const families: Family[] = [[/^image\/stronger\//, 96, 96, (name) => icon('jade', name as SymbolName).draw]];

/**
 * Of 48 by 36, the grid keeps a middle of 24 by 12, which leaves a border of 12 on every side.
 */
const strip = (colour: string): KitPart => ({
  size: [48, 36],
  grid: [12, 12, 24, 12],
  draw: (pen, w, h) => void fill(box(pen, 0, 0, w, h, 10), colour),
});
const recommended: KitPart = {
  size: [76, 34],
  draw: (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 8), '#b4432e');
    write(pen, '推荐', w / 2, h / 2, 21, '#fffaf0');
  },
};
/** Low enough for a single line of text. */
const ground: KitPart = { ...kit.parchment!, size: [48, 48], grid: [14, 14, 20, 20] };
export const parts: Record<string, KitPart> = {
  '02xingxing1': kit.star_off!,
  '02xingxing2': kit.star_on!,
  '119dikuang': kit.parchment!,
  cm_neirongdi1: kit.parchment!,
  '117biaotidi': strip('rgba(226, 150, 40, 0.35)'),
  '119biaotidi': strip('rgba(107, 63, 29, 0.14)'),
  advice_rec: recommended,
  dikuang: ground,
  dikuang_xuanzhong: {
    ...ground,
    // The ground comes first because the tint is laid over it, 4 in from each edge: 40 by 40 at a
    // size of 48.
    draw: (pen, w, h) => {
      ground.draw(pen, w, h);
      fill(box(pen, 4, 4, w - 8, h - 8, 6), 'rgba(226, 150, 40, 0.22)');
    },
  },
  yijiliebiao_jiahao: kit.plus!,
  yijiliebiao_jianhao: kit.minus!,
  erjiliebiao_jiahao: kit.plus!,
  erjiliebiao_jianhao: kit.minus!,
  juxing: { size: [12, 12], draw: (pen, w, h) => void fill(box(pen, 2, 2, w - 4, h - 4, 1), '#9c3f00') },
};
