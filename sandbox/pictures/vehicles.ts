/*
 * Makes figures in two steps: the outer call takes a key or another figure, and the function it
 * returns draws one pose. What is rolled in the outer call stays the same from frame to frame,
 * while `step`, `bob` and `strike` move the parts. The figures stand on y = 0 with their heights
 * negative, and parts drawn later cover earlier ones.
 */
import { at, box, colours, dice, disc, fade, fill, hsl, type Pen, shape, stroke } from './draw';
import type { Figure, Pose } from './figures';

const line = 'rgba(30, 18, 14, 0.75)';

/** A horse or a stag with a saddle cloth. */
export function steed(key: string): Figure {
  // The hue is rolled before the antlers; another order would change the look that a key gives.
  const roll = dice(key);
  const hue = roll() * 360;
  const coat = hsl(hue, 22, 88);
  const shade = hsl(hue, 24, 62);
  const mane = hsl(hue, 62, 56);
  const antlers = roll() < 0.5;
  return (pen, pose) => {
    pen.lineCap = 'round';
    for (const [x, side] of [
      [-34, 1],
      [-22, -1],
      [20, 1],
      [31, -1],
    ] as const) {
      // The sign of `side` makes neighbouring legs swing against each other: at step 0.5 the
      // hooves of the first two are at -26 and -30.
      const hoof = x + side * pose.step * 16;
      stroke(shape(pen, [x, -36], [x - 3, -20, hoof, -5]), side > 0 ? shade : coat, 8);
      fill(disc(pen, hoof + 1, -3, 5.5, 3.5), colours.goldDeep);
    }
    // The bob lifts body and head alone; the hooves stay on the ground.
    at(pen, 0, -42 - pose.bob * 1.5, () => {
      fill(shape(pen, [-40, -8], [-68, -22, -66 - pose.step * 6, 22], [-52, 14, -40, 2]), mane);
      stroke(fill(disc(pen, -1, 0, 44, 18), fade(pen, [0, -18, 0, 18], coat, shade)), line, 1.5);
      stroke(fill(box(pen, -20, -18, 36, 28, 6), colours.red), colours.gold, 3);
      steedHead(pen, pose, coat, mane, antlers);
    });
  };
}
function steedHead(pen: Pen, { back }: Pose, coat: string, mane: string, antlers: boolean): void {
  stroke(shape(pen, [27, -14], [32, -38, 46, -46]), mane, 11);
  stroke(shape(pen, [33, -4], [48, -34]), coat, 19);
  if (antlers) for (const x of [44, 52]) stroke(shape(pen, [x, -46], [x - 4, -60], [x - 12, -66], [x - 4, -60], [x, -70]), colours.gold, 3);
  else fill(shape(pen, [43, -44], [45, -58], [52, -45]), coat);
  stroke(fill(disc(pen, 57, -35, 18, 10.5, 0.45), coat), line, 1.2);
  if (!back) fill(disc(pen, 55, -39, 2.2, 2.8), '#2c1c1c');
}

/** Of carts that are escorted, from the empty one up. */
const roofs: Readonly<Record<string, string>> = {
  biaoche_1: '#5c5f63',
  biaoche_2: '#e6e2d4',
  biaoche_3: '#4fa64a',
  biaoche_4: '#3a84c8',
  biaoche_5: '#9c4fc0',
  biaoche_6: '#e5832a',
};
/** A ram on wheels. */
export const chariot =
  (key: string): Figure =>
  (pen, pose) => {
    const y = -pose.bob;
    stroke(shape(pen, [-40, y - 46], [66 + pose.strike * 14, y - 46]), '#6d4222', 16);
    fill(disc(pen, 68 + pose.strike * 10, y - 46, 10, 13), colours.gold);
    stroke(fill(box(pen, -52, y - 66, 96, 48, 5), fade(pen, [0, -66, 0, -18], '#b98552', '#7a4c28')), line, 1.5);
    // `closePath` returns nothing, so `?? pen` hands the pen on to `fill`. A key without an entry
    // gets a red roof.
    stroke(fill(shape(pen, [-62, y - 64], [-38, y - 98], [30, y - 98], [54, y - 64]).closePath() ?? pen, roofs[key] ?? colours.red), colours.gold, 3);
    for (const x of [-30, 24]) {
      stroke(fill(disc(pen, x, -17, 17), '#4a3524'), colours.gold, 3);
      // Two bars a quarter turn apart, 1.57 radians, make four spokes, and `step` turns them.
      for (const turn of [0, 1.57]) at(pen, x, -17, () => stroke(shape(pen, [-15, 0], [15, 0]), colours.gold, 3), turn + pose.step);
    }
  };

/** Somebody with a straw hat and a rod; the line is in the water while it strikes. */
export const angler =
  (body: Figure): Figure =>
  (pen, pose) => {
    // The body's own strike is held at 0.4, so the arm doesn't follow the rod, and the legs stand
    // still as long as the pose strikes.
    body(pen, { ...pose, strike: 0.4, lean: 0, step: pose.strike ? 0 : pose.step });
    stroke(fill(shape(pen, [-28, -99], [1, -122], [30, -99], [1, -94, -28, -99]), '#e3c77e'), line, 1.2);
    // At a strike of 0.5 the tip sinks from -112 to -104, the line reaches down to -6 and the
    // ripple measures 6 by 2.5.
    const tip: [number, number] = [80, -112 + pose.strike * 16];
    stroke(shape(pen, [26, -50], [52, -104, ...tip]), '#7a5420', 3);
    stroke(shape(pen, tip, [80, pose.strike ? -6 : -70]), '#ffffff', 1.2);
    if (pose.strike) stroke(disc(pen, 78, -5, 3 + pose.strike * 6, 1 + pose.strike * 3), '#d8f4ff', 2);
  };
