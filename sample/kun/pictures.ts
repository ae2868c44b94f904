/*
 * Turns the numbers in a picture's name into drawings of kuns and fires. Each family joins a
 * pattern and a size to a function that reads the name and returns the drawing. Whole pictures,
 * icons and puzzle pieces share the one kun drawing, so a change to it shows in all of them.
 */
import { at, colours, disc, type Drawing, fade, fill, glow, hsl, shape, stroke } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { number, rowIds } from '../../sandbox/server/tables';

const PIECE = { width: 160, height: 120 };

/** Below the middle of the picture, so that the whale, which flies, is in the middle. */
const kun =
  (id: number, grow = 1): Drawing =>
  (pen, width, height) => {
    fill(disc(pen, width / 2, height / 2, width / 2, height / 2), glow(pen, width / 2, height / 2, width / 2, '#dff6ff', 'rgba(120, 190, 230, 0)'));
    // The scale is 1 at a width of 125. A picture 400 wide has a scale of 3.2, which puts the
    // origin of the figure 54 * 3.2 = 172.8 below the middle.
    const scale = (grow * width) / 125;
    at(pen, width / 2 + 6 * scale, height / 2 + 54 * scale, () => figureOf(`kun_${id}`)(pen, rest), 0, scale);
  };
/** Two rows of pieces make the picture. */
const piece = (name: string): Drawing => {
  const [id = 1, place = 0] = name.split('_').map(Number);
  // Half the pieces of the kun make one row. With eight pieces there are four columns, and place 5
  // lies in column 1 of row 1, both counted from 0.
  const columns = rowIds('the_kun_puzzle').filter((row) => number('the_kun_puzzle', row, 'kun_id') === id).length / 2;
  return (pen, width, height) => {
    fill(shape(pen, [0, 0], [width, 0], [width, height], [0, height]), fade(pen, [0, 0, width, height], '#20586a', '#123142'));
    // Draws the whole kun at the size of the finished puzzle and shifts it left and up, so that
    // the part belonging to this place falls into the frame.
    at(pen, -width * (place % columns), -height * Math.floor(place / columns), () => kun(id)(pen, width * columns, height * 2));
    stroke(shape(pen, [0, 0], [width, 0], [width, height], [0, height], [0, 0]), colours.gold, 3);
  };
};
/**
 * Looked up by kind, which is 1 to 3 for the item pictures; a kind outside the list falls back to
 * hue 0.
 */
const HUES = [0, 175, 265, 38];
/** The kind gives the colour, the level the size. */
const fire = (kind: number, lv: number): Drawing => {
  const hue = HUES[kind] ?? 0;
  // The flame stands on a point near the lower edge and grows upwards from it. Its size factor is
  // 0.76 at level 1 and 1.3 at level 10, on top of the scale for the width.
  return (pen, width) =>
    at(
      pen,
      width / 2,
      width * 0.9,
      () => {
        fill(disc(pen, 0, -32, 38), glow(pen, 0, -32, 38, hsl(hue, 95, 70, 0.7), hsl(hue, 95, 60, 0)));
        // From large and dark to small and bright; the other way round the large flame would cover
        // the rest.
        for (const [grow, light] of [
          [1, 45],
          [0.7, 65],
          [0.4, 90],
        ] as const)
          at(
            pen,
            0,
            0,
            () =>
              fill(
                shape(pen, [0, 0], [-30, -4, -22, -30], [-20, -44, -8, -50], [-10, -36, 0, -62], [4, -44, 14, -46], [30, -6, 0, 0]),
                hsl(hue, 90, light),
              ),
            0,
            grow,
          );
      },
      0,
      (width / 76) * (0.7 + 0.06 * lv),
    );
};
const pip = (isLit: boolean): KitPart => ({
  size: [40, 40],
  draw: (pen, width) => {
    const r = width / 2;
    fill(disc(pen, r, r, r - 1), colours.goldDeep);
    // The lit pip has its glow up and to the left of the middle, which makes it look round.
    fill(disc(pen, r, r, r - 4), isLit ? glow(pen, r - 3, r - 4, r, '#ffffff', '#7fe3ff', '#2a7fd0') : glow(pen, r, r, r, '#6d6a60', '#3a3630'));
  },
});
/**
 * The numbers in the order in which they stand in the name. A name without digits gives an empty
 * list, which is why the callers bring their own defaults.
 */
const digits = (name: string): number[] => (name.match(/\d+/g) ?? []).map(Number);

/**
 * A name like huakun/1_2 fits both of the first two patterns, and the narrower one stands first.
 * Items 13011 to 13014 show kuns 4 to 7, while 13015 and 13016 show kuns 5 and 7. Item 8712 is a
 * fire of kind 2 at level 3.
 */
export const families: Family[] = [
  [/^image\/huakun\/\d+_\d+\b/, PIECE.width, PIECE.height, piece],
  [/^image\/huakun\//, 400, 300, (name) => kun(digits(name)[0] ?? 1)],
  [/^image\/auxicon\/kun/, 84, 84, (name) => kun(digits(name)[0] ?? 1)],
  [/^image\/item\/1301[1-6]\b/, 76, 76, (name) => kun(Number(name) < 13015 ? Number(name) - 13007 : 2 * (Number(name) - 13015) + 5)],
  [/^image\/yihuo\//, 76, 76, (name) => fire(digits(name)[0] ?? 1, digits(name)[1] ?? 5)],
  [/^image\/item\/87[0-2]\d\b/, 76, 76, (name) => fire(Math.floor((Number(name) - 8700) / 10) + 1, (Number(name) % 10) + 1)],
];
export const parts: Record<string, KitPart> = { '294lingzhu': pip(true), '294lingzhu1': pip(false) };
