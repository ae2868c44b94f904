import { auxType2Str } from '../../src/growth/aux1/auxTypes';
import * as Aux from '../../src/ids/auxTypes';
import { at, box, disc, fill, glow, hsl, type Pen, shape, stroke } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column, number, rowIds } from '../../sandbox/server/tables';

const LINES: readonly number[] = [
  Aux.AuxType_pet,
  Aux.AuxType_partner,
  Aux.AuxType_xiantong,
  Aux.AuxType_faxiang,
  Aux.AuxType_xingjun,
  Aux.AuxType_tianxian,
  Aux.AuxType_yijieshenmo,
];

/** The companions that items activate, by the icon of both: the key of their figure. */
const figures = new Map<string, string>();
/** The same for the pieces of which such items are made. */
const pieces = new Map<string, string>();
for (const id of rowIds('item')) {
  const auxType = number('item', id, 'act_type');
  if (!LINES.includes(auxType)) continue;
  const stem = auxType2Str(auxType);
  const resId = number(stem, number('item', id, 'act_id'), 'res_id');
  if (!resId) continue;
  figures.set(String(column('item', id, 'icon')), `${stem}_${resId}`);
  const piece = rowIds('item').find((other) => column('item', other, 'name') === `${column<string>('item', id, 'name')}碎片`);
  if (piece) pieces.set(String(column('item', piece, 'icon')), `${stem}_${resId}`);
}

const drawCompanion = (pen: Pen, width: number, figure: string, hue: number): void => {
  fill(disc(pen, width / 2, width / 2, width / 2), glow(pen, width / 2, width / 2, width / 2, hsl(hue, 60, 75, 0.9), hsl(hue, 50, 40, 0)));
  const [feet, scale] = figure.startsWith('pet_') ? [0.92, 0.45] : [1.45, 1]; // beasts are shown whole, people to the waist
  at(pen, width / 2, width * feet, () => figureOf(figure)(pen, rest), 0, (scale * width) / 76);
};
/** The edge of a piece of jade. */
const shard = (pen: Pen): Pen => shape(pen, [8, 6], [66, 5], [57, 20], [67, 33], [50, 45], [53, 60], [32, 59], [25, 72], [7, 66], [8, 6]);

const pathOf = (icons: ReadonlyMap<string, string>): RegExp => new RegExp(`^image/item/(${[...icons.keys()].join('|')})\\b`);
/** Such an item shows who comes of it, a piece of it only a part. */
export const families: Family[] = [
  [
    pathOf(figures),
    76,
    76,
    (icon) => (pen, width) => {
      pen.save();
      box(pen, 0, 0, width, width).clip();
      drawCompanion(pen, width, figures.get(icon)!, Number(icon) * 47);
      pen.restore();
    },
  ],
  [
    pathOf(pieces),
    76,
    76,
    (icon) => (pen, width) => {
      const hue = Number(icon) * 47;
      pen.save();
      fill(shard(pen), hsl(hue, 45, 32)).clip();
      drawCompanion(pen, width, pieces.get(icon)!, hue);
      pen.restore();
      stroke(shard(pen), '#f2dfa6', 3);
    },
  ],
];
