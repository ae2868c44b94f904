/*
 * Draws one horned figure in many colours: `ogre` looks up a hue by key once and returns a figure
 * that derives its skin tones from it. Legs are drawn on the ground at y 0; everything above hangs
 * from the hips, where `trunk` has its origin and places `head` and `clubArm` in turn. So a turn
 * of the trunk carries head and club along, while the feet stay. Shapes go from the far side to
 * the near one, with the club arm last.
 */
import { at, colours, disc, fade, fill, hsl, type Pen, shape, stroke } from './draw';
import type { Figure, Pose } from './figures';

const line = 'rgba(30, 18, 14, 0.8)';
const GOLDEN = 42;
const bone = '#f4e8cc';
const hues = { pet_201: 8, pet_202: 205, pet_203: 275, pet_204: 125, pet_205: 42 };
/** The hue of their hide, by the key of their clips; those of events end with an "a" or "l". */
export const ogres: Record<string, number> = Object.fromEntries(
  Object.entries(hues).flatMap(([key, hue]) => [key, `${key}a`, `${key}l`].map((one) => [one, hue])),
);
/** The same of faxiang and shenmo, by the key of their figure. */
const helpers: Record<string, number> = { faxiang_2: 165, faxiang_3: 265, faxiang_4: 15, yijieshenmo_1: 285, yijieshenmo_2: 5, yijieshenmo_3: 205 };

/** The keeper of a stage: horned, some 120 pixels tall, with a club. */
export function ogre(key: string): Figure {
  // `??` falls through on a missing key only, so a hue of 0, a valid red, would be kept.
  const hue = ogres[key] ?? helpers[key] ?? GOLDEN;
  return (pen, pose) => {
    // Limbs are single thick strokes, and without round caps their ends would be cut off square.
    pen.lineCap = 'round';
    for (const side of [-1, 1]) {
      const x = side * (14 + pose.step * side * 8);
      stroke(shape(pen, [side * 11, -32], [x, -7]), hsl(hue, 48, 32), 15);
      fill(disc(pen, x + 3, -4, 11, 5), '#2b2420');
    }
    // The bob lifts the trunk but not the legs, whose upper ends at -32 are hidden because the
    // trunk is painted after them. The lean turns it about the hips.
    at(pen, 0, -32 - pose.bob * 1.5, () => trunk(pen, hue, pose), pose.lean * 0.25);
  };
}

function trunk(pen: Pen, hue: number, pose: Pose): void {
  const hide = fade(pen, [0, -48, 0, 4], hsl(hue, 60, 54), hsl(hue, 52, 34));
  // This arm comes before the body, so its shoulder disappears behind it.
  stroke(shape(pen, [-26, -36], [-42, -22, -36 + pose.step * 6, -4]), hsl(hue, 48, 34), 14);
  stroke(fill(shape(pen, [-20, 2], [-32, -20, -29, -42], [0, -56, 29, -42], [32, -20, 20, 2], [-20, 2]), hide), line, 1.5);
  if (!pose.back) fill(disc(pen, 3, -18, 15, 14), hsl(hue + 14, 60, 68));
  stroke(fill(shape(pen, [-22, -4], [22, -4], [25, 14], [12, 9], [2, 17], [-10, 9], [-25, 14], [-22, -4]), '#e0a63c'), line, 1.2);
  for (const x of [-15, -4, 8, 18]) stroke(shape(pen, [x, 0], [x + 2, 7]), '#4a2a12', 2.5);
  stroke(shape(pen, [-22, -4], [22, -4]), '#3a2418', 5);
  at(pen, 3, -56, () => head(pen, hue, pose.back));
  // The arm turns about the shoulder, from -0.5 radians at rest to -0.5 + 1.3 = 0.8 at a full
  // strike.
  at(pen, 25, -38, () => clubArm(pen, hue), -0.5 + pose.strike * 1.3);
}

function head(pen: Pen, hue: number, back: boolean): void {
  fill(shape(pen, [-24, 12], [-19, 2], [-27, -6], [-17, -10], [-16, -22], [-5, -17], [1, -27], [7, -17], [17, -20], [22, 8]), '#f1ece2');
  // A horizontal scale of -1 mirrors the horn, so one outline serves both sides. Their roots are
  // covered by the skull, which must therefore follow.
  for (const side of [-1, 1])
    at(pen, 0, 0, () => stroke(fill(shape(pen, [7, -13], [20, -16, 18, -31], [29, -14, 15, -4]), bone), line, 1), 0, side, 1);
  // From behind, the skull takes the colour of the mane, and the face is left out by the return
  // below.
  stroke(fill(disc(pen, 0, 0, 17, 16), back ? '#f1ece2' : hsl(hue, 60, 54)), line, 1.3);
  if (back) return;
  stroke(shape(pen, [-7, 8], [2, 5, 11, 8]), '#2c1414', 3);
  // Mirrored about x 2 and not 0, which matches the mouth and sets the face slightly to one side.
  for (const side of [-1, 1]) at(pen, 2, 0, () => glare(pen), 0, side, 1);
}
/** One half of the face. */
function glare(pen: Pen): void {
  fill(shape(pen, [2, -1], [12, -6], [10, 2, 2, -1]), '#ffe23d');
  stroke(shape(pen, [2, -3], [13, -8]), '#2c1414', 2.6);
  fill(shape(pen, [5, 9], [8.5, 1], [10, 9]), bone);
}

function clubArm(pen: Pen, hue: number): void {
  stroke(shape(pen, [0, 0], [8, 16, 16, 20]), hsl(hue, 58, 50), 14);
  stroke(fill(shape(pen, [11, 28], [31, -24], [42, -30, 45, -17], [16, 31], [11, 28]), '#6a4630'), line, 1.2);
  for (const [x, y] of [
    [38, -20],
    [31, -11],
    [35, -5],
  ] as const)
    fill(disc(pen, x, y, 2.4), colours.goldLight);
  // The fist comes after the club and covers its grip, so the hand seems to close around it.
  fill(disc(pen, 17, 20, 8), hsl(hue, 60, 56));
  stroke(fill(disc(pen, -1, -2, 12, 9), fade(pen, [0, -11, 0, 7], colours.goldLight, colours.goldDeep)), line, 1.2);
}
