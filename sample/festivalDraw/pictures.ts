/*
 * Draws the pictures of the festival draws: chests, gifts, a tree, a night sky and keys. Most
 * shapes are placed by fractions of the width and height or scaled from a design size, so they
 * follow the size asked for. The kit parts are found by name, the keys by a pattern on the path of
 * the item.
 */
import { box, disc, type Drawing, fade, fill, shape, stroke } from '../../sandbox/pictures/draw';
import { rest } from '../../sandbox/pictures/figures';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { chest } from '../../sandbox/pictures/objects';

const chestPart = (metal: number, alpha = 1): KitPart => ({
  size: [110, 96],
  // The origin moves to the middle near the bottom, where the chest stands, and the scale of w /
  // 84 makes it about 1.31 times as large at a width of 110. The transparency and the transform
  // end with restore.
  draw(pen, w, h) {
    pen.save();
    pen.globalAlpha = alpha;
    pen.translate(w / 2, h * 0.92);
    pen.scale(w / 84, w / 84);
    chest(`chest_${metal}`)(pen, rest);
    pen.restore();
  },
});
/** The richer, the nobler its metal. */
const boxes = ['lanse', 'jinse', 'caise', 'lanz'].flatMap((look, i) => {
  // Matched by position with the four looks. The open and closed boxes share one picture, and the
  // empty one is the same at 45% opacity.
  const metal = [1, 3, 2, 3][i]!;
  return [
    [`${look}close`, chestPart(metal)],
    [`${look}open`, chestPart(metal)],
    [`${look}empty`, chestPart(metal, 0.45)],
  ];
});
const gifts = [205, 130, 280, 20].map((hue, i) => [`195libao${i + 1}`, { size: [84, 84], draw: itemLike('chest', hue) } satisfies KitPart]);

const wishTree: KitPart = {
  size: [500, 570],
  // Painted from back to front: trunk, then the two mirrored branches, then six round crowns that
  // cover their ends.
  draw(pen, w, h) {
    stroke(shape(pen, [w / 2, h], [w / 2 - 12, h * 0.7, w / 2, h * 0.45]), '#6d4222', 56);
    for (const side of [-1, 1]) stroke(shape(pen, [w / 2, h * 0.72], [w / 2 + side * 60, h * 0.6, w / 2 + side * 150, h * 0.5]), '#6d4222', 24);
    for (const [x, y, size] of [
      [0.2, 0.46, 0.19],
      [0.8, 0.46, 0.19],
      [0.3, 0.25, 0.2],
      [0.7, 0.25, 0.2],
      [0.5, 0.2, 0.2],
      [0.5, 0.42, 0.22],
    ] as const)
      fill(disc(pen, w * x, h * y, w * size), fade(pen, [0, h * (y - size), 0, h * (y + size)], '#4f9a5c', '#1f5a44'));
  },
};
const nightSky: KitPart = {
  size: [544, 250],
  draw(pen, w, h) {
    fill(box(pen, 0, 0, w, h, 12), fade(pen, [0, 0, 0, h], '#10203f', '#40275a'));
    // The stars are scattered by fixed strides that wrap around, so the sky looks the same at each
    // drawing: star 4 lies at x 548 % 544 = 4. They keep to the upper 80%, with radii of 1, 1.6
    // and 2.2.
    for (let i = 0; i < 40; i++) fill(disc(pen, (i * 137) % w, (i * 71) % (h * 0.8), 1 + (i % 3) * 0.6), 'rgba(255, 244, 210, 0.75)');
  },
};
export const parts: Record<string, KitPart> = { ...Object.fromEntries([...boxes, ...gifts]), wish_tree: wishTree, night_sky: nightSky };
/** Of bronze, or of all colours. */
const key =
  (metal: string): Drawing =>
  (pen, w, h) => {
    pen.save();
    pen.translate(w / 2, h / 2);
    pen.scale(w / 76, w / 76);
    pen.rotate(Math.PI / 4);
    // The whole key is drawn dark and wide first, then again in its metal. That leaves a rim of 2
    // on either side, and no dark lines where the strokes meet.
    for (const [colour, size] of [
      ['#3a2412', 11],
      [metal, 7],
    ] as const) {
      stroke(disc(pen, 0, -16, 11), colour, size);
      stroke(shape(pen, [0, -4], [0, 28]), colour, size);
      stroke(shape(pen, [0, 26], [12, 26]), colour, size);
      stroke(shape(pen, [0, 14], [9, 14]), colour, size);
    }
    pen.restore();
  };
export const families: Family[] = [[/^image\/item\/2260[12]\b/, 76, 76, (name) => key(name.includes('22601') ? '#e0a060' : '#ff9ad5')]];
export const words = { zixuan_quality1: '普通宝物', zixuan_quality2: '稀有宝物', zixuan_quality3: '绝世宝物' };
