/*
 * Draws things that stand in a scene, with (0, 0) on the ground below their middle and negative y
 * upwards; the ribbon alone is centred on its origin. Each export is a factory that returns a
 * figure, which is then called with a pen and a pose. Except for the town, the figures read
 * `pose.bob` to brighten their glow or colour. Within a figure later shapes cover earlier ones, so
 * glows and legs come first and fittings last.
 */
import { at, box, colours, disc, fade, fill, glow, hsl, shape, stroke, write } from './draw';
import type { Figure } from './figures';

const { gold, goldLight } = colours;
const metals: Record<string, [string, string]> = {
  chest_1: ['#c8925a', '#6d4222'],
  chest_2: ['#eef3f6', '#7f8c98'],
  chest_3: ['#ffe48a', '#b3741c'],
};

/** A treasure chest that shines. */
export const chest =
  (key: string): Figure =>
  (pen, pose) => {
    // An unknown key gets the first chest's metal.
    const [light, dark] = metals[key] ?? metals.chest_1!;
    // The opacity goes from 0.42 at a bob of 0 to 0.58 at a bob of 1.
    fill(disc(pen, 0, -24, 52), glow(pen, 0, -24, 52, `rgba(255, 226, 140, ${0.42 + pose.bob * 0.16})`, 'rgba(255, 214, 120, 0)'));
    fill(box(pen, -32, -30, 64, 30, 4), fade(pen, [0, -30, 0, 0], light, dark));
    // Without a new outline the stroke follows the box that was just filled.
    stroke(pen, '#3a2412', 2);
    shape(pen, [-35, -28], [-33, -52, 0, -52], [33, -52, 35, -28]).closePath();
    stroke(fill(pen, fade(pen, [0, -52, 0, -28], light, dark)), '#3a2412', 2);
    // These are left edges of bands 6 wide, so -24 and 18 lie evenly about the middle: -24 to -18
    // and 18 to 24.
    for (const x of [-24, 18]) {
      pen.fillStyle = gold;
      pen.fillRect(x, -46, 6, 46);
    }
    fill(box(pen, -8, -34, 16, 16, 3), goldLight);
    fill(disc(pen, 0, -26, 3), '#3a2412');
  };

/** A herb that glows. */
export const herb: () => Figure = () => (pen, pose) => {
  fill(disc(pen, 0, -26, 40), glow(pen, 0, -26, 40, `rgba(190, 255, 190, ${0.45 + pose.bob * 0.2})`, 'rgba(160, 255, 170, 0)'));
  // The sign of x mirrors a leaf, and its size sets how far the leaf bends out. The tip is at (x,
  // -34), and both curves start and end at the root.
  for (const x of [-22, -10, 10, 22])
    stroke(fill(shape(pen, [0, 0], [x * 0.4, -30, x, -34], [x * 0.9, -10, 0, 0]), fade(pen, [0, -36, 0, 0], '#b8f08a', '#2f7a3c')), '#1f5a2c', 1.5);
  for (const [x, y] of [
    [0, -44],
    [-8, -38],
    [8, -38],
  ] as const)
    fill(disc(pen, x, y, 6), '#ff8a7a');
};

/** A gate between two towers. */
export const town: () => Figure = () => (pen) => {
  fill(box(pen, -70, -60, 140, 60, 3), fade(pen, [0, -60, 0, 0], '#b8a888', '#6a5a44'));
  fill(shape(pen, [-20, 0], [-20, -34, 0, -40], [20, -34, 20, 0]), '#2a1c12');
  for (const side of [-1, 1]) {
    // A tower is 36 wide, so taking off 18 centres it on 62 or -62. It is painted after the wall
    // and covers the wall's ends.
    fill(box(pen, side * 62 - 18, -96, 36, 96, 3), fade(pen, [0, -96, 0, 0], '#c8b898', '#6a5a44'));
    fill(shape(pen, [side * 62 - 28, -94], [side * 62, -124], [side * 62 + 28, -94]), '#2f7a6a');
  }
  stroke(shape(pen, [-70, -62], [70, -62]), gold, 4);
};

/** Charcoal under a grate. */
export const gridiron: () => Figure = () => (pen, pose) => {
  for (const x of [-30, 26]) stroke(shape(pen, [x, -30], [x + (x > 0 ? 5 : -5), 0]), '#3c3632', 5);
  fill(box(pen, -40, -36, 80, 16, 4), fade(pen, [0, -36, 0, -20], '#6c6460', '#2c2624'));
  // Six coals from x -30 to 30, with hues from 18 to 38, so they turn from red towards yellow.
  // They come before the bars, which have to lie over them.
  for (let i = 0; i < 6; i++) fill(disc(pen, -30 + i * 12, -34, 7), hsl(18 + i * 4, 95, 52 + pose.bob * 8));
  for (let x = -36; x <= 36; x += 9) stroke(shape(pen, [x, -44], [x, -36]), '#a8a29c', 2.5);
  stroke(shape(pen, [-40, -43], [40, -43]), '#c8c2bc', 3);
};

/** The three-legged vessel for which guilds fight. */
export const vessel: () => Figure = () => (pen, pose) => {
  fill(disc(pen, 0, -56, 66), glow(pen, 0, -56, 66, `rgba(255, 220, 130, ${0.5 + pose.bob * 0.2})`, 'rgba(255, 214, 120, 0)'));
  // The legs begin at -34, above the bowl's bottom at -28, so that the bowl painted next hides
  // their joints.
  for (const x of [-26, 0, 26]) stroke(shape(pen, [x * 0.8, -34], [x, 0]), '#8a6420', 10);
  shape(pen, [-42, -84], [-48, -28, 0, -28], [48, -28, 42, -84]).closePath();
  // The gradient runs across, dark to light to dark, which makes the flat outline look round.
  stroke(fill(pen, fade(pen, [-42, 0, 42, 0], '#9a6c1c', '#ffe9a0', '#a4741e')), '#4a3210', 2);
  stroke(fill(disc(pen, 0, -84, 43, 11), '#5a3c10'), goldLight, 3);
  for (const side of [-1, 1]) at(pen, side * 40, -88, () => stroke(disc(pen, 0, 0, 8, 12), gold, 5));
};

const titles: Record<string, [text: string, hue: number]> = { title_1: ['初入仙途', 165], title_2: ['独步青云', 280], title_19200: ['苍穹至尊', 45] };
/** A title, with its middle at (0, 0). */
export const ribbon =
  (key: string): Figure =>
  (pen, pose) => {
    const [text, hue] = titles[key] ?? ['名动四方', 8];
    // The ends are notched: at half height the outline steps in from 74 to 64.
    shape(pen, [-74, -14], [74, -14], [64, 0], [74, 14], [-74, 14], [-64, 0]).closePath();
    stroke(fill(pen, fade(pen, [0, -14, 0, 14], hsl(hue, 55, 44 + pose.bob * 5), hsl(hue, 60, 24))), gold, 2);
    write(pen, text, 0, 1, 21, goldLight, hsl(hue, 60, 14));
  };
