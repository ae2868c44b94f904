import { box, fade, fill } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { number } from '../../sandbox/server/tables';

/** By the type of a talisman: sword, bell, mirror, fan. */
const FORMS = ['blade', 'gourd', 'ring', 'lotus'] as const;

export const families: Family[] = [
  [/^image\/item\/135[23]\d\b/, 76, 76, (icon) => itemLike(FORMS[number('talisman', Number(icon), 'type') - 1] ?? 'gem', 55 * Number(icon))],
];

/** A slot that waits for a talisman. */
const EMPTY = 70;
const PLUS = '#8fa39a';
/** Bars by the grade of what they measure. */
const purple: KitPart = {
  size: [40, 20],
  grid: [9, 9, 22, 2],
  draw: (pen, w, h) => void fill(box(pen, 0, 0, w, h, 10), fade(pen, [0, 0, 0, h], '#e9a0ff', '#8a2bb0')),
};
const BARS = [kit.bar_green!, kit.bar_blue!, kit.bar_gold!, purple, kit.bar_red!];
export const parts: Record<string, KitPart> = {
  '15weizhuangbei': {
    size: [EMPTY, EMPTY],
    draw: (pen, w, h) => {
      fill(box(pen, w / 2 - 4, h / 4, 8, h / 2, 4), PLUS);
      fill(box(pen, w / 4, h / 2 - 4, w / 2, 8, 4), PLUS);
    },
  },
  ...Object.fromEntries(BARS.map((bar, i) => [`88jindutiao${i + 1}`, bar])),
};
