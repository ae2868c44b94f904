/*
 * Paints one picture from back to front: sky, mountains, meadow, ways, square, and last the plants
 * and two lanterns, so a step moved earlier disappears under the next. Coordinates belong to a
 * design 640 wide, which `townScene` scales to the width asked for. A single `roll` is handed from
 * the mountains to the ground and on to `growths`, so one roll more or less shifts everything that
 * is rolled after it.
 */
import { lantern } from './buildings';
import { at, dice, disc, type Drawing, fade, fill, hsl, type Pen, shape, stroke } from './draw';
import { flowers, tree } from './plants';
import { pine } from './scenery';

/** The design that it is drawn for; the picture is sharper. */
const WIDTH = 640;
const HEIGHT = 1500;
/** Where the mountains end. */
const HORIZON = 470;
/** The square, and the ways from it to the halls. */
const SQUARE = { x: 362, y: 890, rx: 92, ry: 46 };
const ways: readonly (readonly [number, number])[] = [
  [226, 716],
  [496, 716],
  [178, 904],
  [546, 904],
  [226, 1092],
  [496, 1092],
  [362, 1500],
];

/** The town from above, without its halls: mountains in the mist, a square, and the ways from it. */
export const townScene: Drawing = (pen, width) => at(pen, 0, 0, () => paint(pen), 0, width / WIDTH);

function paint(pen: Pen): void {
  pen.fillStyle = fade(pen, [0, 0, 0, HORIZON], '#5aa0c8', '#a8dcec', '#f6ecd0');
  pen.fillRect(0, 0, WIDTH, HORIZON + 60);
  const roll = dice('town');
  // The bases go down from 300 to 456 and the lightness from 74 to 41, so the nearer ridges are
  // darker and overlap the farther ones.
  for (let layer = 0; layer < 4; layer++) mountains(pen, 300 + layer * 52, hsl(190 - layer * 14, 34 + layer * 3, 74 - layer * 11), roll);
  pen.fillStyle = fade(pen, [0, HORIZON, 0, HEIGHT], '#86b868', '#6aa454', '#5a9448');
  pen.fillRect(0, HORIZON, WIDTH, HEIGHT - HORIZON);
  // Tufts along the horizon hide the straight upper edge of the meadow.
  for (let x = 0; x < WIDTH + 30; x += 26) fill(disc(pen, x, HORIZON + 4, 18 + roll() * 20, 8 + roll() * 12), '#86b868');
  for (let i = 0; i < 60; i++)
    fill(disc(pen, roll() * WIDTH, HORIZON + roll() * (HEIGHT - HORIZON), 30 + roll() * 60, 12 + roll() * 20), 'rgba(150, 200, 110, 0.16)');
  // All the ways are drawn 44 wide in the dark colour before any is drawn 32 wide in the light
  // one; way by way, the dark edges would cut across the others at the square.
  for (const [colour, more] of [
    ['#a8905e', 12],
    ['#dcc898', 0],
  ] as const)
    for (const [x, y] of ways) stroke(shape(pen, [SQUARE.x, SQUARE.y], [x, (y + SQUARE.y) / 2, x, y]), colour, 32 + more);
  square(pen);
  growths(pen, roll);
}

function mountains(pen: Pen, base: number, colour: string, roll: () => number): void {
  pen.beginPath();
  pen.moveTo(0, HORIZON + 60);
  for (let x = 0; x <= WIDTH; x += 64) pen.quadraticCurveTo(x - 20 - roll() * 24, base - 30 - roll() * 110, x, base + roll() * 36 - 10);
  pen.lineTo(WIDTH, HORIZON + 60);
  fill(pen, colour);
}

function square(pen: Pen): void {
  const { x, y, rx, ry } = SQUARE;
  fill(disc(pen, x, y + 6, rx + 12, ry + 10), '#8e8468');
  fill(disc(pen, x, y, rx, ry), fade(pen, [0, y - ry, 0, y + ry], '#e6dcc0', '#c4b894'));
  for (const share of [0.82, 0.5]) stroke(disc(pen, x, y, rx * share, ry * share), 'rgba(214, 169, 79, 0.8)', 4);
  for (let i = 0; i < 12; i++) {
    const cos = Math.cos((i * Math.PI) / 6);
    const sin = Math.sin((i * Math.PI) / 6);
    stroke(shape(pen, [x + cos * rx * 0.5, y + sin * ry * 0.5], [x + cos * rx * 0.82, y + sin * ry * 0.82]), 'rgba(150, 130, 90, 0.5)', 2);
  }
}

/** In free places, none on a way; the lower ones stand before the upper. */
function growths(pen: Pen, roll: () => number): void {
  // Besides the square and the strip below and above it, this keeps room at the end of each way:
  // for (226, 716) nothing grows at x 114 to 338 and y 526 to 756.
  const free = (x: number, y: number): boolean =>
    Math.abs(x - SQUARE.x) > 44 &&
    x > 100 &&
    Math.hypot((x - SQUARE.x) / 190, (y - SQUARE.y) / 110) > 1 &&
    ways.every(([wayX, wayY]) => Math.abs(x - wayX) > 112 || y > wayY + 40 || y < wayY - 190);
  // All 70 spots are rolled before any is dropped, so a change to `free` leaves the places of the
  // others as they are.
  const spots = Array.from({ length: 70 }, () => [roll() * WIDTH, HORIZON + 40 + roll() * (HEIGHT - HORIZON - 40), roll()] as const);
  const petals = ['#f6e27a', '#f2a6c0', '#ffffff', '#b9a2ee'];
  for (const [x, y, kind] of spots.filter(([left, top]) => free(left, top)).toSorted((a, b) => a[1] - b[1]))
    at(
      pen,
      x,
      y,
      () => {
        // One roll picks both the kind and its look: 0.3 is a tree with 42, 0.85 gives flowers in
        // petal colour 85 % 4 = 1.
        if (kind < 0.42) tree(pen, kind * 140);
        else if (kind < 0.7) pine(pen, 0, 0, 1.1, 140);
        else flowers(pen, petals[Math.floor(kind * 100) % petals.length]!);
      },
      0,
      0.5 + (y / HEIGHT) * 0.5,
    );
  for (const [x, y] of [
    [284, 866],
    [424, 866],
  ] as const)
    at(pen, x, y, () => lantern.draw(pen, 1), 0, 0.8);
}
