import { at, colours, disc, fade, fill, glow, type Pen, shape, stroke, write } from '../../sandbox/pictures/draw';
import { namedMedal } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { symbol } from '../../sandbox/pictures/symbols';

const { gold, goldDeep, goldLight } = colours;

export const families: Family[] = [[/^image\/fuyin\//, 84, 84, namedMedal('fuyin')]];
const named = (prefix: string, words: readonly string[]): Record<string, string> =>
  Object.fromEntries(words.map((word, i) => [`${prefix}${i + 1}`, word]));
export const words = {
  ...named('203_meishuzi01_', ['白虎', '太岁', '玄武', '勾陈', '青龙', '腾蛇', '麒麟', '朱雀']),
  ...named('fuyin', ['裂地符', '惊鸿符', '逐影符', '焚天符', '玄冰符', '惊雷符', '澄心符', '坠星符']),
};

/** The middle of a prize wheel: an ornament, since the draws have buttons of their own. */
function hub(pen: Pen, x: number, y: number): void {
  fill(disc(pen, x, y, 40), fade(pen, [0, y - 40, 0, y + 40], goldLight, gold, goldDeep));
  fill(disc(pen, x, y, 34), glow(pen, x, y - 8, 38, '#3f8a76', '#0f302d'));
  at(pen, x, y, () => symbol('lotus')(pen));
}

/** What the panels of the change of profession show besides the common parts. */
export const parts: Record<string, KitPart> = {
  /** A rune that the role does not have. */
  '67weikaiqijineng': {
    size: [84, 84],
    draw: (pen, w, h) => {
      fill(disc(pen, w / 2, h / 2, 36), 'rgba(10, 20, 20, 0.7)');
      pen.translate(w / 2 - 17, h / 2 - 20);
      kit.lock!.draw(pen, 34, 40);
    },
  },
  /** The place of cultivation: a lotus in a ring of the eight trigrams. */
  soul_lotus: {
    size: [300, 300],
    draw: (pen, w) => {
      const m = w / 2;
      fill(disc(pen, m, m, m), glow(pen, m, m, m, 'rgba(150, 255, 230, 0.5)', 'rgba(40, 150, 140, 0.3)', 'rgba(10, 60, 60, 0)'));
      for (const reach of [0.92, 0.7]) stroke(disc(pen, m, m, m * reach), 'rgba(214, 169, 79, 0.6)', 2);
      for (let i = 0; i < 8; i++) {
        const turn = (i * Math.PI) / 4 + Math.PI / 8;
        write(pen, '乾坎艮震巽离坤兑'[i]!, m + Math.cos(turn) * m * 0.81, m + Math.sin(turn) * m * 0.81, 20, gold);
      }
      pen.translate(m, m);
      for (const [petals, length, colour] of [
        [8, 82, '#d86ca0'],
        [8, 60, '#f4a8c8'],
        [6, 36, '#fff0d8'],
      ] as const)
        for (let i = 0; i < petals; i++) {
          pen.rotate((2 * Math.PI) / petals);
          fill(
            shape(pen, [0, 0], [length * 0.42, -length * 0.5, 0, -length], [-length * 0.42, -length * 0.5, 0, 0]),
            fade(pen, [0, -length, 0, 0], '#ffffff', colour),
          );
        }
      fill(disc(pen, 0, 0, 12), fade(pen, [0, -12, 0, 12], goldLight, gold));
    },
  },
  wheel_hub: { size: [110, 110], draw: (pen, w, h) => hub(pen, w / 2, h / 2) },
  /** Stands upright on the middle of a wheel and points at its first prize; the hub lies over it, and does not turn. */
  wheel_pointer: {
    size: [110, 240],
    draw: (pen, w, h) => {
      const m = w / 2;
      const arrow = shape(pen, [m, 2], [m + 22, h / 2 - 30], [m - 22, h / 2 - 30], [m, 2]);
      stroke(fill(arrow, fade(pen, [0, 0, 0, h / 2], '#fff6c8', gold, goldDeep)), goldDeep, 2);
    },
  },
};
