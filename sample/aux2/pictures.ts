import { auxType2Str } from '../../src/growth/aux1/auxTypes';
import * as Aux from '../../src/ids/auxTypes';
import { at, box, disc, fill, glow, hsl } from '../../sandbox/pictures/draw';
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
const figures = new Map<string, string>(
  rowIds('item').flatMap((id) => {
    const auxType = number('item', id, 'act_type');
    if (!LINES.includes(auxType)) return [];
    const stem = auxType2Str(auxType);
    const resId = number(stem, number('item', id, 'act_id'), 'res_id');
    return resId ? [[String(column('item', id, 'icon')), `${stem}_${resId}`]] : [];
  }),
);

/** Such an item shows who comes of it. */
export const families: Family[] = [
  [
    new RegExp(`^image/item/(${[...figures.keys()].join('|')})\\b`),
    76,
    76,
    (icon) => (pen, width) => {
      pen.save();
      box(pen, 0, 0, width, width).clip();
      fill(
        disc(pen, width / 2, width / 2, width / 2),
        glow(pen, width / 2, width / 2, width / 2, hsl(Number(icon) * 47, 60, 75, 0.9), hsl(Number(icon) * 47, 50, 40, 0)),
      );
      const figure = figures.get(icon)!;
      const [feet, scale] = figure.startsWith('pet_') ? [0.92, 0.45] : [1.45, 1]; // beasts are shown whole, people to the waist
      at(pen, width / 2, width * feet, () => figureOf(figure)(pen, rest), 0, (scale * width) / 76);
      pen.restore();
    },
  ],
];
