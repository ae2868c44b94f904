/*
 * Holds small symbols as lists of layers and paints them on a pen. A layer is SVG path data with
 * the name of a paint; the helpers below build such data for common shapes, and the table combines
 * them with handwritten paths. `symbol` looks up a drawing and returns a mark, which sends the
 * layers through `paintLayer` in list order, so a later layer covers an earlier one. Paths are
 * parsed at each painting, and nothing is cached.
 */
import { Path2D } from '@napi-rs/canvas';
import { fade, type Pen } from './draw';

/** Drawn around (0, 0) within 24 pixels. */
export type Mark = (pen: Pen) => void;

/** From the top down. */
const paints = {
  gold: ['#fff6c8', '#e09a24'],
  paper: ['#fffaf0', '#dcc494'],
  red: ['#ff7a5c', '#c02c20'],
  pink: ['#ffe0ea', '#f06a98'],
  jade: ['#b8f5cf', '#2f9a62'],
  blue: ['#d4f4ff', '#3f92e0'],
  plum: ['#f0d8ff', '#9a5bd0'],
  steel: ['#ffffff', '#8ea6b0'],
  wood: ['#c88c50', '#7a4620'],
  ink: ['#3a2a1a', '#24160c'],
};
/** An SVG path, filled and edged; with a width it is a line. */
type Layer = [path: string, paint: keyof typeof paints, width?: number];

/**
 * Starts at the leftmost point and goes round in two half arcs, because a single arc that ends
 * where it began draws nothing. `oval(0, 8, 6)` runs from (-6, 8) to (6, 8) and back. As the data
 * opens with an absolute move and closes itself, several shapes can be joined with `+` into one
 * layer, which then shares a single gradient.
 */
const oval = (x: number, y: number, rx: number, ry = rx): string => `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
/**
 * (x, y) is the top left corner, and the sides are relative to it: `rect(-4, -7, 8, 11)` becomes
 * `M-4 -7h8v11h-8z`. Like `oval`, it can be joined to other shapes with `+`.
 */
const rect = (x: number, y: number, width: number, height: number): string => `M${x} ${y}h${width}v${height}h${-width}z`;
/** With its tips at `far` from the middle and the corners between them at `near`. */
function star(x: number, y: number, far: number, near = far * 0.45, tips = 5): string {
  // Tips and inner corners alternate, so five tips need ten corners.
  const corners = Array.from({ length: 2 * tips }, (_, i) => {
    // Half the angle between two tips: 36 degrees for five of them.
    const turn = (i * Math.PI) / tips;
    // Even corners are tips and odd ones lie between. With `near` close to `far`, as in the
    // compass with 20.3 and 22, the star turns into an almost regular eight-sided plate.
    const reach = i % 2 ? near : far;
    // Sine for x and minus cosine for y put corner 0 straight above the middle, as y grows
    // downwards, and the rest follow clockwise. `star(0, 1, 22, 10.5)` starts at (0, -21).
    return `${x + Math.sin(turn) * reach} ${y - Math.cos(turn) * reach}`;
  });
  // The first corner takes the `M`, each other one an `L`, and `z` draws the last side.
  return `M${corners.join('L')}z`;
}
/**
 * Runs from the bottom point up the left side to the notch and down the right side. The second
 * curve is the exact mirror of the first, so a change to one needs the same change to the other.
 * For `heart(0, 1, 19)` the point is at y = 20 and the notch 1.55 * 19 higher, at -9.45.
 */
const heart = (x: number, y: number, r: number): string =>
  `M${x} ${y + r}c${-1.9 * r} ${-1.2 * r} ${-0.8 * r} ${-2.5 * r} 0 ${-1.55 * r}c${0.8 * r} ${-0.95 * r} ${1.9 * r} ${0.35 * r} 0 ${1.55 * r}z`;
/**
 * Gives two layers rather than one path, because body and head have different paints; callers
 * therefore spread it into their list. The body peaks at y + 2, just where the circle of radius 7
 * around y - 5 ends, so the two touch. Where several stand together, the one listed last is in
 * front.
 */
const fellow = (x: number, y: number, paint: Layer[1]): Layer[] => [
  [`M${x - 12} ${y + 17}q0-15 12-15t12 15z`, paint],
  [oval(x, y - 5, 7), 'paper'],
];
/**
 * Shared by `shield` and `war`, which differ in paint and in what lies on top. It runs from the
 * top middle at -22 round to the point at 23 and back.
 */
const SHIELD = 'M0-22q9 6 18 6q2 28-18 39q-20-11-18-39q9 0 18-6z';

// oxfmt-ignore
const drawings = {
  bag: [['M-9-9q-19 16-10 27q19 8 38 0q9-11-10-27z', 'gold'], ['M-8-11q-9-13 0-10q8 3 16 0q9-3 0 10z', 'gold'], ['M-10-10q10 4 20 0', 'red', 4.5], [oval(0, 8, 6), 'red']],
  bell: [[oval(0, 16, 5), 'red'], [oval(0, -19, 3.5), 'gold'], ['M-19 14q6-6 6-16q0-15 13-15t13 15q0 10 6 16z', 'gold'], ['M-14 7h28', 'wood', 2]],
  boat: [['M0-21v30', 'wood', 3], ['M2-20q18 10 15 25h-15z', 'paper'], ['M-3-13q-12 8-12 18h12z', 'red'], ['M-21 9h42q-4 11-12 11h-18q-8 0-12-11z', 'wood']],
  book: [['M-22-11h44v28h-44z', 'red'], ['M0-10q-9-8-19-5v28q10-3 19 3z', 'paper'], ['M0-10q9-8 19-5v28q-10-3-19 3z', 'paper'], ['M-14-7l9 2M-14 0l9 2M-14 7l9 2M14-7l-9 2M14 0l-9 2M14 7l-9 2', 'wood', 1.6]],
  bolt: [['M5-23l-19 26h11l-4 20l21-28h-12z', 'gold']],
  boss: [['M-11-7q-13-3-9-17q3 8 14 9zM11-7q13-3 9-17q-3 8-14 9z', 'paper'], ['M-16-4q0-12 16-12t16 12q2 18-16 25q-18-7-16-25z', 'red'], ['M-12-5l9 5l-8 2zM12-5l-9 5l8 2z', 'gold'], ['M-8 9h16l-3 6h-10z', 'ink'], ['M-8 9h5l-2 5zM8 9h-5l2 5z', 'paper']],
  calendar: [[rect(-18, -16, 36, 35), 'paper'], [rect(-18, -16, 36, 10), 'red'], ['M-9-21v8M9-21v8', 'gold', 3.5], ['M-8 6l6 6l11-12', 'red', 4]],
  cart: [[rect(-17, -12, 32, 19), 'wood'], ['M-19-12q18-15 36 0z', 'red'], ['M15 5h8', 'gold', 3], [oval(-2, 11, 10), 'gold'], ['M-11 11h18M-2 2v18', 'wood', 2]],
  chest: [[rect(-20, -3, 40, 21), 'wood'], ['M-20-3q0-15 12-15h16q12 0 12 15z', 'wood'], ['M-12-17v34M12-17v34M-20-3h40', 'gold', 3], [rect(-4, -7, 8, 11), 'gold']],
  child: [[oval(-13, -14, 7) + oval(13, -14, 7), 'ink'], [oval(0, 3, 17), 'paper'], ['M-17 1q2-16 17-16t17 16q-10-2-17-9q-7 7-17 9z', 'ink'], [oval(-6, 5, 1.6) + oval(6, 5, 1.6), 'ink'], ['M-5 12q5 4 10 0', 'red', 2]],
  clock: [[oval(0, 0, 20), 'gold'], [oval(0, 0, 15.5), 'paper'], ['M0-10v10l8 5', 'ink', 3]],
  cloud: [['M-13 14a9 9 0 0 1-1-18a13 13 0 0 1 25-4a11 11 0 0 1 2 22z', 'steel'], ['M-7 6q-3-9 5-9q6 1 3 7M6 8q8 1 8-5', 'blue', 2.2]],
  coins: [[oval(-9, 8, 12), 'gold'], [oval(10, 9, 11), 'gold'], [oval(1, -7, 14), 'gold'], [rect(-3, -11, 8, 8) + rect(-13, 8, 6, 6) + rect(9, 9, 6, 6), 'wood']],
  compass: [[star(0, 0, 22, 20.3, 4), 'gold'], [oval(0, 0, 15), 'blue'], [star(0, 0, 15, 4.5, 4), 'paper'], [oval(0, 0, 3), 'red']],
  crown: [['M-18 12l-3-23l12 10l9-16l9 16l12-10l-3 23z', 'gold'], [oval(-20, -12, 3) + oval(0, -18, 3.5) + oval(20, -12, 3) + oval(0, 5, 3.5), 'red'], [rect(-18, 12, 36, 5), 'wood']],
  cup: [['M-12-14h-8q0 15 11 15M12-14h8q0 15-11 15', 'gold', 3], ['M-3 4h6v9h8v7h-22v-7h8z', 'gold'], ['M-13-19h26q1 25-13 25t-13-25z', 'gold'], [star(0, -8, 6.5), 'red']],
  door: [[rect(-18, -20, 24, 40), 'ink'], ['M-18-20l15 6v36l-15-2z', 'wood'], ['M3-4h8v-7l12 11l-12 11v-7h-8z', 'gold']],
  download: [['M-19 8v10h38v-10', 'paper', 4], ['M-6-21h12v16h9l-15 16l-15-16h9z', 'gold']],
  egg: [['M0-22c12 0 17 19 17 26a17 17 0 0 1-34 0c0-7 5-26 17-26z', 'gold'], ['M-16 2l8-5l7 7l8-8l9 6', 'wood', 2.2]],
  eye: [['M-23 0q23-27 46 0q-23 27-46 0z', 'paper'], [oval(0, 0, 10), 'blue'], [oval(0, 0, 4.5), 'ink']],
  fan: [['M0 18l-23-22q23-27 46 0z', 'pink'], ['M0 18l-9-9q9-9 18 0z', 'gold'], ['M-6 6l-8-17M0 4v-21M6 6l8-17', 'red', 1.4]],
  fire: [['M1-23q2 10 9 14l3-6q13 23-2 33q-11 7-22 0q-13-10-3-25l4 6q1-14 11-22z', 'red'], ['M0-3q14 15 5 22h-10q-9-7 5-22z', 'gold']],
  fish: [['M9 0l14-12q-4 12 0 24zM-6-10l9-9l4 13z', 'gold'], ['M-23 0q16-24 37 0q-21 24-37 0z', 'blue'], [oval(-13, -2, 1.8), 'ink'], ['M-7-7q5 7 0 14', 'steel', 2]],
  flag: [['M-13-19q9-5 16 0t17-1l-5 12l5 11q-10 6-17 1t-16 0z', 'red'], [oval(0, -7, 5), 'gold', 2], ['M-14-21v43', 'gold', 3.5]],
  flower: [['M0 4v19M0 18q8-1 11-8', 'jade', 3], [oval(0, -15, 7) + oval(10, -8, 7) + oval(6, 3, 7) + oval(-6, 3, 7) + oval(-10, -8, 7), 'pink'], [oval(0, -5, 5), 'gold']],
  friends: [...fellow(9, -3, 'jade'), ...fellow(-7, 2, 'gold')],
  gavel: [['M0-2l17 18', 'wood', 5], ['M-18-4l16-16l12 12l-16 16z', 'gold'], ['M-14-8l12 12M-6-16l12 12', 'wood', 2], [rect(-19, 15, 22, 5), 'gold']],
  gear: [['M0-18v36M-18 0h36M-13-13l26 26M13-13l-26 26', 'steel', 8], [oval(0, 0, 14.5), 'steel'], [oval(0, 0, 6), 'ink']],
  gem: [['M-11-16h22l10 12l-21 25l-21-25z', 'blue'], ['M-20-4h40M-6-15l-3 11l9 23l9-23l-3-11', 'steel', 1.4]],
  gift: [[rect(-17, -5, 34, 24), 'red'], [rect(-20, -12, 40, 9), 'red'], [rect(-4, -12, 8, 31), 'gold'], ['M0-13q-17-1-11-8q7-4 11 8q4-12 11-8q6 7-11 8', 'gold', 3]],
  gourd: [[oval(0, 9, 15, 13), 'gold'], [oval(0, -9, 9), 'gold'], [rect(-3, -23, 6, 6), 'wood'], ['M-8-2q8 4 16 0q7 5 9 13', 'red', 3]],
  heart: [[heart(0, 1, 19), 'pink'], ['M-13-6q1-6 7-5', 'paper', 2.5]],
  helmet: [['M0-15q1-12 14-6q-8 1-10 7z', 'red'], ['M-18 19q3-9 1-17q0-18 17-18t17 18q-2 8 1 17l-12-3v-11h-12v11z', 'steel'], ['M-16 0q16-7 32 0M0-15v11', 'gold', 3.5]],
  horn: [['M-13 5l3 14h7l-2-14z', 'wood'], ['M-20-7h9l20-12v36l-20-11h-9z', 'gold'], ['M15-8q5 7 0 14M20-12q7 11 0 22', 'paper', 2.4]],
  house: [[rect(-15, -3, 30, 22), 'paper'], [rect(-5, 5, 10, 14), 'red'], ['M-23-1q10-5 12-16h22q2 11 12 16z', 'jade'], ['M-13-18h26', 'gold', 3]],
  ingot: [[oval(0, -4, 11), 'gold'], ['M-23-7q11 9 23 9t23-9q-4 24-23 24t-23-24z', 'gold']],
  lantern: [['M0-23v46', 'gold', 2.5], [rect(-8, -18, 16, 35), 'gold'], [oval(0, -1, 19, 14), 'red'], [oval(0, -1, 9, 14), 'gold', 1.4]],
  letter: [[rect(-20, -14, 40, 28), 'paper'], ['M-19-13l19 16l19-16', 'wood', 2.4], [oval(0, 4, 5), 'red']],
  loop: [['M-16 0a16 16 0 0 1 26-12M16 0a16 16 0 0 1-26 12', 'gold', 5], ['M16-20l2 15l-15-2zM-16 20l-2-15l15 2z', 'gold']],
  lotus: [['M0 17q-19 3-23-13q13-4 23 13q10-17 23-13q-4 16-23 13z', 'jade'], ['M0 16q-19-6-16-27q14 4 16 27q2-23 16-27q3 21-16 27z', 'pink'], ['M0 16q-17-18 0-36q17 18 0 36z', 'pink']],
  loveLetter: [[rect(-20, -14, 40, 28), 'red'], ['M-19-13l19 14l19-14', 'gold', 2], [heart(0, 3, 8), 'gold']],
  map: [['M-20-14l13-4l14 5l13-4v31l-13 4l-14-5l-13 4z', 'paper'], ['M-7-17v29M7-12v29', 'gold', 1.4], ['M-14 8q8-14 16-5t11-9', 'red', 3]],
  mask: [['M-18-16q18-7 36 0q3 30-18 38q-21-8-18-38z', 'paper'], ['M-14-6q7-4 11 4q-8 3-11-4zM14-6q-7-4-11 4q8 3 11-4z', 'ink'], ['M0-17v7M-7 9q7 6 14 0', 'red', 3]],
  medal: [['M-14-21h10l8 18h-9zM14-21h-10l-8 18h9z', 'red'], [oval(0, 8, 14), 'gold'], [star(0, 8.5, 9), 'red']],
  packet: [[rect(-15, -20, 30, 40), 'red'], ['M-14-12q14 14 28 0', 'gold', 2], [oval(0, -3, 6.5), 'gold'], [rect(-1.5, -4.5, 3, 3), 'wood']],
  pagoda: [['M0-24v8', 'gold', 2.5], [rect(-7, -12, 14, 10) + rect(-10, 0, 20, 20), 'red'], ['M-14-9q8-3 10-9h8q2 6 10 9zM-21 6q10-3 13-10h16q3 7 13 10z', 'gold'], [rect(-3.5, 10, 7, 10), 'paper']],
  paw: [['M-13 12q0-15 13-15t13 15q0 8-13 4q-13 4-13-4z', 'gold'], [oval(-16, -4, 4.6, 6) + oval(-6, -14, 4.8, 6.4) + oval(6, -14, 4.8, 6.4) + oval(16, -4, 4.6, 6), 'gold']],
  peak: [['M-2 17l12-25l13 25z', 'blue'], ['M-22 17l17-37l18 37z', 'jade'], ['M-5-20l7 14l-5-2l-3 4l-2-4l-4 2z', 'steel']],
  phone: [[rect(-12, -21, 24, 42), 'steel'], [rect(-9, -16, 18, 29), 'blue'], [oval(0, 17, 1.2), 'ink']],
  podium: [[rect(-21, 3, 14, 15) + rect(7, 8, 14, 10), 'steel'], [rect(-7, -5, 14, 23), 'gold'], [star(0, -15, 9), 'gold']],
  portal: [[oval(0, 0, 20), 'gold'], [oval(0, 0, 16), 'blue'], ['M0 0q5-2 4 3t-8 2t0-11t13 3t-4 15', 'steel', 2.4]],
  ring: [[oval(0, 7, 12), 'gold', 5], ['M-6-21h12l5 6l-11 11l-11-11z', 'blue']],
  roast: [['M2 0l-14 14', 'paper', 5], [oval(-16, 13, 4) + oval(-11, 18, 4), 'paper'], ['M-6 7q-6-18 7-25q11-5 17 2t1 16q-8 11-25 7z', 'wood'], ['M2-11l9 9M8-15l7 7', 'gold', 2]],
  robe: [['M-7-19l-16 10l4 12l8-4l-3 22h28l-3-22l8 4l4-12l-16-10z', 'pink'], ['M-7-18l10 15M7-18l-7 10', 'paper', 3], [rect(-11, -1, 22, 5), 'gold']],
  scroll: [[rect(-14, -17, 28, 34), 'paper'], ['M-8-9h16M-8-3h16M-8 3h16M-8 9h9', 'wood', 2], ['M-16-18h32M-16 18h32', 'red', 6]],
  seal: [['M-5 2q2-6-3-11a9 9 0 1 1 16 0q-5 5-3 11z', 'jade'], [rect(-16, 1, 32, 12), 'jade'], [rect(-17, 13, 34, 6), 'red']],
  share: [['M11-13l-23 13l23 13', 'paper', 3], [oval(11, -13, 7) + oval(-13, 0, 7) + oval(11, 13, 7), 'gold']],
  shield: [[SHIELD, 'steel'], ['M-8 0l6 7l11-14', 'jade', 5]],
  shop: [[rect(-17, -4, 34, 23), 'wood'], [rect(-12, 2, 24, 9), 'gold'], ['M-16-18h32l6 14q-5 7-11 0q-5 7-11 0q-5 7-11 0q-5 7-11 0z', 'red'], ['M-8-18h8v14q-5 7-11 0zM8-18h8l6 14q-5 7-11 0z', 'paper']],
  smile: [[oval(0, 0, 18), 'gold'], [oval(-6, -4, 2) + oval(6, -4, 2), 'ink'], ['M-8 4q8 9 16 0', 'ink', 2.6]],
  star: [[star(0, 1, 22, 10.5), 'gold']],
  sword: [['M-9 4l22-23l7-1l-1 7l-23 22z', 'steel'], ['M-9 9l-8 8', 'red', 5], ['M-14 0l14 14', 'gold', 4.5]],
  swords: [['M7 11l-24-22l-2-8l8 2l22 24z', 'steel'], ['M-7 11l24-22l2-8l-8 2l-22 24z', 'steel'], ['M11 11l7 7M-11 11l-7 7', 'wood', 4.5], ['M15 4l-11 11M-15 4l11 11', 'gold', 3.5]],
  tag: [['M-21 2l22-21h18v18l-21 22z', 'gold'], [oval(12, -12, 2.4), 'ink'], [star(-1, 2, 9), 'red']],
  talk: [['M-19-5q0-13 19-13t19 13t-19 13h-3l-11 10l2-12q-7-3-7-11z', 'paper'], [oval(-8, -5, 2) + oval(0, -5, 2) + oval(8, -5, 2), 'ink']],
  team: [...fellow(-11, -4, 'jade'), ...fellow(11, -4, 'red'), ...fellow(0, 3, 'gold')],
  toast: [['M-22-9l17 3q0 13-8 13l-1 7l5 3l-15-2l5-2l1-7q-7-3-4-15zM22-9l-17 3q0 13 8 13l1 7l-5 3l15-2l-5-2l-1-7q7-3 4-15z', 'gold'], ['M0-13v-8M-6-13l-4-6M6-13l4-6', 'paper', 2.4]],
  up: [['M0-21l18 20h-10v20h-16v-20h-10z', 'gold']],
  war: [[SHIELD, 'red'], ['M-9-9l18 19M9-9l-18 19', 'steel', 4], ['M-10 4l7 7M10 4l-7 7', 'gold', 3]],
  wheel: [[oval(0, 1, 21), 'gold'], [oval(0, 1, 17), 'paper'], ['M0 1v-17l12 5zM0 1h17l-5 12zM0 1v17l-12-5zM0 1h-17l5-12z', 'red'], [oval(0, 1, 4.5), 'gold'], ['M-5-23h10l-5 10z', 'jade']],
  wings: [['M-2 12q-2-22-21-29q-2 10 4 14l-4 1q2 7 8 8l-3 2q6 7 16 4zM2 12q2-22 21-29q2 10-4 14l4 1q-2 7-8 8l3 2q-6 7-16 4z', 'steel'], [oval(0, 11, 5.5), 'gold']],
  yinYang: [[oval(0, 0, 20), 'paper'], ['M0-20a20 20 0 0 1 0 40a10 10 0 0 1 0-20a10 10 0 0 0 0-20z', 'ink'], [oval(0, -10, 2.6), 'ink'], [oval(0, 10, 3.2), 'paper']],
  unfold: [['M-11 6l11-12l11 12', 'gold', 5]],
  more: [[oval(-13, 0, 4.5) + oval(0, 0, 4.5) + oval(13, 0, 4.5), 'gold']],
} satisfies Record<string, Layer[]>;
/**
 * Taken from the keys, so a new entry in the table is at once a valid name and a misspelt one does
 * not compile. This works because the table is checked with `satisfies`; a `Record<string,
 * Layer[]>` annotation would widen the names to plain strings.
 */
export type SymbolName = keyof typeof drawings;

/**
 * Partly transparent, so what lies under a symbol or an earlier layer darkens along the edge
 * instead of vanishing.
 */
const EDGE = 'rgba(24, 12, 6, 0.7)';
/**
 * Paints in two passes over the same path: first a wide dark stroke, then the gradient over its
 * middle, so that just a rim of the dark stays visible. The other order would lay the edge over
 * the colour. The pen's line and fill settings are overwritten and not restored, so a caller that
 * needs its own must save them.
 */
function paintLayer(pen: Pen, [data, paint, width]: Layer): void {
  const path = new Path2D(data);
  // The bounds come as left, top, right, bottom, and just the vertical pair is needed. Tight
  // bounds follow the curve itself; control points that lie off it would stretch the gradient.
  // They leave out the width of a line.
  const [, top, , bottom] = path.computeTightBounds();
  // Open lines get round ends, and sharp corners no long spikes that would reach beyond the
  // symbol.
  pen.lineCap = pen.lineJoin = 'round';
  pen.strokeStyle = EDGE;
  // A filled shape covers the inner half of its edge, which leaves 1 pixel of the 2 outside. A
  // line covers all but 0.8 pixels on each side: one of width 4.5 gets an edge of 6.1.
  pen.lineWidth = width === undefined ? 2 : width + 1.6;
  // Lines thinner than 3, such as the writing on the scroll at width 2, get no edge, which would
  // be heavy beside so fine a stroke.
  if (width === undefined || width >= 3) pen.stroke(path);
  // Both styles are set, since the layer may end in a fill or in a stroke. The 2 extra pixels at
  // each end keep the gradient from having no height when a line is level: `M-14 7h28` has top and
  // bottom at 7 and gets a gradient from 5 to 9, while a canvas paints nothing with a gradient
  // whose ends coincide.
  pen.fillStyle = pen.strokeStyle = fade(pen, [0, top - 2, 0, bottom + 2], ...paints[paint]);
  // Layers without a width end here; the rest is for lines.
  if (width === undefined) return pen.fill(path);
  // The edge pass left the pen 1.6 wider, and without this reset the colour would hide the edge
  // completely. A closed shape with a width stays hollow: the `ring` circle of radius 12 and width
  // 5 covers radius 9.5 to 14.5.
  pen.lineWidth = width;
  pen.stroke(path);
}

/** What the round icons of the HUD show. */
export const symbol =
  (name: SymbolName): Mark =>
  (pen) =>
    drawings[name].forEach((layer: Layer) => paintLayer(pen, layer));
