import { at, colours, disc, type Drawing, fade, fill, glow, hsl, shape, stroke, write } from '../../sandbox/pictures/draw';
import { medal } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column, rowIds } from '../../sandbox/server/tables';

/** Each line has its colour, in the order in which they open. */
const lines = ['mount', 'wing', 'jingling', 'shenbing', 'tongling', 'shouhun', 'lingqi', 'xianqi', 'fazhen', 'xianwei', 'tiannv', 'huanian'];
/** The shapes of the four places: a shield, a drop, a bell, a lozenge. */
const shapes: [start: [number, number], ...parts: number[][]][] = [
  [
    [-25, -24],
    [25, -24],
    [26, 4, 0, 30],
    [-26, 4, -25, -24],
  ],
  [
    [0, -32],
    [22, -8, 24, 8],
    [24, 28, 0, 29],
    [-24, 28, -24, 8],
    [-22, -8, 0, -32],
  ],
  [
    [0, -30],
    [18, -24, 20, 8],
    [28, 22],
    [-28, 22],
    [-20, 8],
    [-18, -24, 0, -30],
  ],
  [
    [0, -32],
    [28, 0],
    [0, 32],
    [-28, 0],
    [0, -32],
  ],
];
/** "piece_mount_2_1": what a mount wears at its second place, of the first stage, with the sign of its kind. */
const piece =
  (name: string): Drawing =>
  (pen, width) => {
    const [, line = '', place = '1', stage = '1'] = name.split('_');
    const table = `${line}equipment`;
    const row = rowIds(table).find((id) => column(table, id, 'icon') === name);
    const hue = lines.indexOf(line) * 30 + 10;
    const outline = (): void => void shape(pen, ...shapes[Number(place) - 1]!);
    const paint = (): void => {
      outline();
      stroke(fill(pen, fade(pen, [-20, -28, 18, 28], hsl(hue, 70, 74), hsl(hue, 60, 46), hsl(hue, 60, 24))), colours.goldDeep, 4);
      outline();
      stroke(pen, colours.goldLight, 1.5);
      write(pen, row ? column<string>(table, row, 'type_name').at(-1)! : '', 0, 3, 27, '#fffaf0', hsl(hue, 60, 16));
      for (let i = 1; i < Number(stage); i++) fill(disc(pen, i * 12 - 6 * Number(stage), -27, 4), glow(pen, 0, -27, 20, '#ffffff', colours.gold));
    };
    at(pen, width / 2, width / 2, paint, 0, width / 76);
  };
export const families: Family[] = [[/^image\/item\/piece_/, 76, 76, piece]];

export const parts: Record<string, KitPart> = {
  /** Where a growth line wears nothing yet. */
  ...Object.fromEntries(Array.from('首身饰足', (sign, i) => [`67peiyangdaoju${i + 1}`, { size: [70, 70], draw: medal('empty', sign) }])),
  '72yeqian1': kit.tab_on!,
  '72yeqian2': kit.tab_off!,
};
