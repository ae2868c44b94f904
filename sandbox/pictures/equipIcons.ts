/*
 * Draws equipment icons from a place, which picks the shape, and a make, which picks the hue. Each
 * Look paints around (0, 0) in a fixed space of roughly 76 units, and the exported functions
 * centre and scale it to the wanted width. Inside a Look a path is laid first, then cloth or metal
 * fills and outlines whatever path is current. The order of `looks` is therefore the numbering of
 * the places, and moving an entry changes what every later number shows.
 */
import { at, box, colours, disc, type Drawing, fade, fill, glow, hsl, type Pen, shape, stroke, write } from './draw';

const { gold, goldDeep, goldLight } = colours;
type Look = (pen: Pen, hue: number) => void;

const edge = (pen: Pen): Pen => stroke(pen, 'rgba(25, 15, 10, 0.85)', 1.8);
/**
 * `light` lifts all three stops alike: 8 turns 80, 52 and 28 into 88, 60 and 36.
 */
const cloth = (pen: Pen, hue: number, light = 0): Pen =>
  edge(fill(pen, fade(pen, [-20, -26, 18, 28], hsl(hue, 55, 80 + light), hsl(hue, 50, 52 + light), hsl(hue, 55, 28 + light))));
const metal = (pen: Pen): Pen => edge(fill(pen, fade(pen, [-16, -16, 14, 16], goldLight, gold, goldDeep)));
/**
 * Starts a path of its own, so a shape must be finished before its gem is set. Callers pass hue +
 * 150 for contrast; beyond 360 the hue wraps, so 315 gives 465, the same as 105.
 */
const gem = (pen: Pen, x: number, y: number, size: number, hue: number): void => {
  edge(fill(disc(pen, x, y, size), glow(pen, x - size / 3, y - size / 3, size * 1.2, '#ffffff', hsl(hue, 85, 58))));
};

const sword: Look = (pen, hue) =>
  at(
    pen,
    0,
    0,
    () => {
      // Drawn upright with the tip at -32; the turn of 0.7 and the scale of 1.2 then lean the
      // whole sword to the right.
      cloth(shape(pen, [-5, 9], [-5, -25], [0, -32], [5, -25], [5, 9]), hue, 8);
      stroke(shape(pen, [0, -26], [0, 7]), 'rgba(255, 255, 255, 0.7)', 1.5);
      metal(shape(pen, [-15, 8], [-6, 14, 0, 14], [6, 14, 15, 8], [12, 18, 0, 17], [-12, 18, -15, 8]));
      metal(box(pen, -3, 15, 6, 14, 3));
      gem(pen, 0, 12, 4, hue + 150);
    },
    0.7,
    1.2,
  );
const crown: Look = (pen, hue) => {
  cloth(shape(pen, [-22, 12], [-26, -10], [-12, 0], [0, -26], [12, 0], [26, -10], [22, 12], [0, 20, -22, 12]), hue);
  metal(shape(pen, [-23, 10], [0, 18, 23, 10], [22, 20], [0, 28, -22, 20], [-23, 10]));
  gem(pen, 0, 0, 6, hue + 150);
};
const pendant: Look = (pen, hue) => {
  stroke(shape(pen, [-20, -28], [-20, 2, 0, 4], [20, 2, 20, -28]), '#c8402f', 3);
  pen.beginPath();
  pen.arc(0, 12, 15, 0, Math.PI * 2);
  // Moving first avoids a line between the circles. The inner one runs the other way round, which
  // leaves a hole under the canvas's default fill rule.
  pen.moveTo(5, 12);
  pen.arc(0, 12, 5, 0, Math.PI * 2, true);
  cloth(pen, hue, 6);
};
const robe: Look = (pen, hue) => {
  cloth(
    shape(pen, [-10, -24], [-30, -10], [-24, 6], [-15, 0], [-18, 28], [18, 28], [15, 0], [24, 6], [30, -10], [10, -24], [0, -12], [-10, -24]),
    hue,
  );
  stroke(shape(pen, [-9, -23], [2, 0], [2, 27]), gold, 3.5);
  stroke(shape(pen, [9, -23], [2, -4]), gold, 3.5);
  // Comes last, to cover the seam where the lapels meet.
  stroke(shape(pen, [-15, 6], [15, 6]), goldLight, 4);
};
const cape: Look = (pen, hue) => {
  cloth(shape(pen, [-13, -22], [-30, 8, -24, 28], [-12, 20, -6, 28], [0, 20, 7, 28], [14, 20, 24, 28], [30, 8, 13, -22], [-13, -22]), hue);
  for (const x of [-8, 0, 8]) stroke(shape(pen, [x / 2, -16], [x, 4, x * 1.6, 20]), 'rgba(20, 20, 20, 0.35)', 2);
  metal(box(pen, -15, -27, 30, 8, 4));
};
const belt: Look = (pen, hue) => {
  cloth(shape(pen, [-31, -9], [0, 3, 31, -9], [31, 9], [0, 21, -31, 9], [-31, -9]), hue);
  metal(box(pen, -12, -6, 24, 24, 5));
  gem(pen, 0, 6, 7, hue + 150);
};
const bracer: Look = (pen, hue) => {
  cloth(shape(pen, [-17, -26], [17, -26], [12, 26], [-12, 26], [-17, -26]), hue);
  // The sleeve narrows downwards, so each band has its own half width, slightly more than the
  // sleeve there: 17 against about 16.4 at the top.
  for (const [y, half] of [
    [-20, 17],
    [18, 13],
  ] as const)
    metal(box(pen, -half, y, 2 * half, 6, 3));
  stroke(shape(pen, [0, -10], [9, 2], [0, 14], [-9, 2], [0, -10]), goldLight, 2.5);
};
const ring: Look = (pen, hue) => {
  pen.beginPath();
  pen.arc(0, 8, 19, 0, Math.PI * 2);
  pen.moveTo(12, 8);
  pen.arc(0, 8, 12, 0, Math.PI * 2, true);
  metal(pen);
  cloth(shape(pen, [0, -28], [11, -17], [0, -5], [-11, -17], [0, -28]), hue, 6);
};
const trousers: Look = (pen, hue) => {
  cloth(shape(pen, [-17, -22], [17, -22], [24, 28], [5, 28], [0, 0], [-5, 28], [-24, 28], [-17, -22]), hue);
  stroke(shape(pen, [-17, -20], [17, -20]), gold, 6);
};
const boot =
  (x: number, y: number): Look =>
  (pen, hue) =>
    at(pen, x, y, () => {
      cloth(shape(pen, [-11, -24], [6, -24], [6, 2], [24, 4, 24, 15], [-11, 15], [-11, -24]), hue);
      stroke(shape(pen, [-11, -17], [6, -17]), gold, 5);
      stroke(shape(pen, [-11, 15], [24, 15]), goldDeep, 4);
    });
const boots: Look = (pen, hue) => {
  // The farther boot goes first, so that the nearer one overlaps it.
  boot(-8, -4)(pen, hue);
  boot(0, 10)(pen, hue);
};

/** By the place where they are worn. */
const looks = [sword, crown, pendant, robe, cape, belt, bracer, ring, trousers, boots];
/** Bamboo, cold iron, flowing clouds, the stars; and the five makes of awakened and fly equipment. */
const hues = [105, 212, 275, 28, 170, 48, 355, 315, 245];

/** "equip_3_2": for the third place, of the second make. */
export const equipIcon =
  (name: string): Drawing =>
  (pen, width) => {
    // "equip_3_2" gives place 3 and make 2, both counted from 1: the pendant in hue 212. A place
    // outside 1 to 10 finds no look, and the call throws.
    const [, place, make] = name.split('_').map(Number);
    at(pen, width / 2, width / 2, () => looks[place! - 1]!(pen, hues[make! - 1]!), 0, width / 76);
  };

/**
 * The place number of `ring` in `looks`, counted from 1; keep it in step with that list.
 */
export const RING = 8;
/** A place that wears nothing: the shadow of what belongs there, perhaps with a sign. */
export const emptySlot =
  (place: number, sign = ''): Drawing =>
  (pen, width, height) => {
    stroke(fill(box(pen, 2, 2, width - 4, height - 4, 8), '#122a28'), 'rgba(214, 169, 79, 0.45)', 2);
    pen.save();
    // Set after the save, so that the restore drops both before the sign is written in full
    // colour. With all colour removed, the hue of 0 passed below does not show.
    Object.assign(pen, { globalAlpha: 0.3, filter: 'grayscale(1)' });
    at(pen, width / 2, height / 2, () => looks[place - 1]!(pen, 0), 0, width / 84);
    pen.restore();
    write(pen, sign, width - 20, height - 20, 22, 'rgba(251, 231, 168, 0.7)');
  };
