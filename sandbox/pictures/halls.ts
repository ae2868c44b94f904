/*
 * Paints the buildings of the town and the frames for their names, keyed by picture name. Each
 * building is a plain function that draws around its foot at (0, 0), and one wrapper places and
 * enlarges it, so the functions need not know the size of the picture. They work from back to
 * front: shadow or ground first, then the body, then what stands before it. The bell's place and
 * the name frames set their own sizes and draw straight into them.
 */
import { cauldron, house } from './buildings';
import { at, box, colours, dice, disc, fade, fill, glow, hsl, type Pen, shape, stroke } from './draw';
import type { KitPart } from './kit';
import { shadow, tree } from './plants';
import { pine } from './scenery';

const { gold, goldDeep, goldLight, red } = colours;
const SIZE = 220;
/** They are seen larger on wide screens. */
const SHARP = 1.5;
/**
 * From the lit top to the dark foot, in the order in which the fade takes them.
 */
const ROCK = ['#8f8f86', '#55564f'] as const;

/** Drawn with its foot at (0, 0), some 200 pixels wide and high. */
const hall = (draw: (pen: Pen) => void): KitPart => ({
  size: [SIZE * SHARP, SIZE * SHARP],
  // The foot stands 24 units above the lower edge, which leaves room for shadows and ground that
  // reach below it. Size and scale grow together: the picture is 220 * 1.5 = 330 wide, with the
  // foot at (165, 294).
  draw: (pen, w) => at(pen, w / 2, w - 24 * SHARP, () => draw(pen), 0, SHARP),
});
/**
 * The cloth flies to the right of its pole, up to 34 away, whichever side of a building the flag
 * stands on.
 */
const flag = (pen: Pen, x: number, y: number, colour: string): void => {
  stroke(shape(pen, [x, y], [x, y - 74]), '#5a3a26', 4);
  shape(pen, [x + 2, y - 72], [x + 20, y - 80, x + 34, y - 66], [x + 26, y - 50, x + 34, y - 38], [x + 16, y - 46, x + 2, y - 38]).closePath();
  stroke(fill(pen, fade(pen, [x, 0, x + 34, 0], colour, '#4a1410')), gold, 1.5);
};
/**
 * Each step is 7 higher and 7 narrower on either side than the one below. The boxes are 8 high, so
 * each overlaps its neighbour by 1 and no gap shows: a reach of 72 gives widths of 144 and 130.
 */
const steps = (pen: Pen, reach: number, count: number): void => {
  for (let i = 0; i < count; i++) {
    const width = 2 * (reach - i * 7);
    fill(box(pen, -width / 2, -(i + 1) * 7, width, 8, 2), fade(pen, [0, -(i + 1) * 7, 0, -i * 7], '#e6e0cc', '#a29c86'));
  }
};

/** A cave with glowing eyes between two flags. */
function den(pen: Pen): void {
  shadow(pen, 96);
  shape(pen, [-98, 0], [-100, -60, -70, -86], [-56, -136, -18, -128], [10, -166, 40, -124], [84, -126, 84, -70], [104, -30, 98, 0]).closePath();
  stroke(fill(pen, fade(pen, [0, -150, 0, 0], ...ROCK)), '#33342e', 2.5);
  for (const [x, y, reach] of [
    [-62, -74, 20],
    [52, -92, 24],
    [-8, -118, 18],
  ] as const)
    stroke(shape(pen, [x - reach, y + 8], [x, y - 8, x + reach, y + 6]), 'rgba(255, 255, 255, 0.28)', 4);
  // The mouth of the cave goes over the rock, and the eyes and teeth must follow it or its dark
  // fill would hide them.
  shape(pen, [-46, 0], [-50, -74, 0, -82], [50, -74, 46, 0]).closePath();
  fill(pen, glow(pen, 0, -26, 74, '#7a1c10', '#2a0c08', '#120605'));
  for (const side of [-1, 1]) {
    fill(disc(pen, side * 16, -46, 12), glow(pen, side * 16, -46, 12, 'rgba(255, 190, 80, 0.8)', 'rgba(255, 120, 40, 0)'));
    fill(shape(pen, [side * 8, -42], [side * 14, -52, side * 25, -50], [side * 20, -40, side * 8, -42]), '#ffe28a');
  }
  // Seven teeth follow the arch of the mouth, each 4 lower for every place from the middle: the
  // middle one ends at -58, the outermost at -46.
  for (let i = -3; i <= 3; i++)
    fill(shape(pen, [i * 12 - 6, -74 + Math.abs(i) * 4], [i * 12, -58 + Math.abs(i) * 4], [i * 12 + 6, -74 + Math.abs(i) * 4]), '#d8d4c4');
  flag(pen, -86, 0, '#c8402f');
  // Set nearer the middle than the left pole because of its cloth, which ends at 64 + 34 = 98,
  // about as far out as the rock.
  flag(pen, 64, 0, '#c8402f');
}

/** Floor upon floor, each smaller. */
function pagoda(pen: Pen): void {
  shadow(pen, 74);
  steps(pen, 72, 2);
  // Two steps reach up to -14, and the lowest wall ends at y + 2 = -10, so it sinks into them
  // without a gap.
  let y = -12;
  // Built from the ground up, so that each wall covers the ridge of the roof beneath it: the ridge
  // lies at y - 48, while the next wall comes down to y - 40. The half widths are 46, 38, 30 and
  // 22.
  for (let floor = 0; floor < 4; floor++) {
    const half = 46 - floor * 8;
    fill(box(pen, -half, y - 30, 2 * half, 32), fade(pen, [-half, 0, half, 0], '#8e2c22', '#d8594a', '#8e2c22'));
    fill(box(pen, -9 + floor, y - 24, 18 - 2 * floor, 24, 5), '#ffe7a6');
    shape(pen, [-half - 26, y - 26], [-half, y - 38, -half * 0.6, y - 48], [half * 0.6, y - 48], [half, y - 38, half + 26, y - 26]).closePath();
    stroke(fill(pen, fade(pen, [0, y - 48, 0, y - 26], '#4f9c86', '#12403a')), gold, 2.5);
    y -= 42;
  }
  stroke(shape(pen, [0, y + 2], [0, y - 20]), gold, 4);
  fill(disc(pen, 0, y - 22, 6), goldLight);
}

/** A round stage with crossed swords. */
function arena(pen: Pen): void {
  // The darker disc lies 12 lower than the floor, and the strip left showing is the side of the
  // stage.
  fill(disc(pen, 0, -14, 100, 42), '#6e685a');
  fill(disc(pen, 0, -26, 100, 42), fade(pen, [0, -68, 0, 16], '#efe8d2', '#b8ae90'));
  stroke(disc(pen, 0, -26, 78, 31), red, 5);
  stroke(disc(pen, 0, -26, 50, 19), gold, 3);
  // Each sword leans out to its own side, so its hilt swings over to the other and the two cross a
  // little below their centres.
  for (const side of [-1, 1])
    at(
      pen,
      side * 7,
      -52,
      () => {
        fill(shape(pen, [-5, 22], [-5, -62], [0, -74], [5, -62], [5, 22]), fade(pen, [-5, 0, 5, 0], '#ffffff', '#8ea6b0'));
        fill(box(pen, -15, 20, 30, 7, 3), gold);
        fill(box(pen, -4, 26, 8, 18, 3), goldDeep);
      },
      side * 0.62,
    );
  for (const [x, y, colour] of [
    [-96, -30, '#3f7fb8'],
    [64, -30, '#c8402f'],
  ] as const)
    flag(pen, x, y, colour);
}

/** A way up a peak, with a pavilion in the clouds. */
function peak(pen: Pen): void {
  shadow(pen, 96);
  shape(pen, [-100, 0], [-70, -50, -52, -92], [-34, -132, -8, -162], [14, -168, 24, -146], [52, -90, 72, -62], [92, -24, 100, 0]).closePath();
  stroke(fill(pen, fade(pen, [0, -165, 0, 0], '#a9c4bd', '#4c7a62', '#315a3c')), '#234030', 2);
  // The snow follows the upper points of the mountain's outline, so a change to the peak above has
  // to be made here too.
  fill(shape(pen, [-30, -128], [-20, -150, -8, -162], [14, -168, 24, -146], [30, -136], [16, -140], [4, -126], [-8, -138], [-18, -122]), '#f4fbf8');
  // The path ends at (4, -112), the very spot where the pavilion is placed below; the two must
  // move together.
  stroke(shape(pen, [10, 0], [60, -20, 20, -40], [-40, -58, -6, -78], [28, -92, 4, -112]), '#e2cf9c', 8);
  // Trees higher up the slope are smaller, which makes them look farther away.
  for (const [x, y, scale] of [
    [-66, -8, 0.8],
    [62, -10, 0.9],
    [-40, -40, 0.55],
    [46, -52, 0.5],
  ] as const)
    pine(pen, x, y, scale);
  at(pen, 4, -112, () => house(8, 46).draw(pen, 1), 0, 0.36);
  for (const [x, y] of [
    [-64, -84],
    [58, -104],
  ] as const)
    for (const dx of [-16, 0, 15]) fill(disc(pen, x + dx, y - (dx ? 0 : 6), 14, 9), 'rgba(255, 255, 255, 0.85)');
}

/** A ring of light over a floating island leads to other worlds. */
function portal(pen: Pen): void {
  // The shadow stays on the ground at 8, apart from the island's underside, and this makes the
  // island float.
  fill(disc(pen, 0, 8, 70, 16), 'rgba(20, 30, 15, 0.22)');
  shape(pen, [-84, -40], [0, -62, 84, -40], [62, -14, 30, 0], [0, 14, -30, 0], [-62, -14, -84, -40]).closePath();
  stroke(fill(pen, fade(pen, [0, -50, 0, 10], '#7c8a6c', '#4a4238')), '#2c2a22', 2);
  fill(disc(pen, 0, -44, 84, 20), fade(pen, [0, -64, 0, -24], '#8ed07c', '#4a8e4c'));
  for (const side of [-1, 1]) {
    fill(box(pen, side * 62 - 9, -112, 18, 70, 4), fade(pen, [side * 62 - 9, 0, side * 62 + 9, 0], '#efe8d2', '#9a927c'));
    fill(disc(pen, side * 62, -118, 12), glow(pen, side * 62, -118, 12, '#ffffff', '#6ad8ff'));
  }
  // Comes after the pillars and overlaps them: the disc reaches 58 from the middle, while their
  // inner edges lie at 53.
  fill(disc(pen, 0, -112, 58), glow(pen, 0, -112, 58, '#e8fbff', '#5ac8f0', '#3a4ac0', 'rgba(58, 42, 160, 0.2)'));
  // Four flat rings grow and turn by 0.7 each, which gives a whirl. The widest reaches 14 + 36 =
  // 50, inside the golden rim at 58.
  for (let i = 0; i < 4; i++) stroke(disc(pen, 0, -112, 14 + i * 12, 10 + i * 11, i * 0.7), 'rgba(255, 255, 255, 0.5)', 2.5);
  stroke(disc(pen, 0, -112, 58), fade(pen, [0, -170, 0, -54], goldLight, gold, goldDeep), 8);
}

/** An inn on a feast day. */
function inn(pen: Pen): void {
  at(pen, 0, 0, () => house(352, 72, 2).draw(pen, 1), 0, 0.98);
  // One run of rolls serves all three fireworks, two for each ray, so adding a ray or a burst
  // changes the ones after it.
  const roll = dice('feast');
  for (const [x, y] of [
    [-84, -150],
    [82, -158],
    [0, -184],
  ] as const)
    for (let i = 0; i < 10; i++) {
      const turn = (i * Math.PI) / 5;
      const far = 14 + roll() * 8;
      const hue = roll() * 360;
      stroke(shape(pen, [x + Math.cos(turn) * 6, y + Math.sin(turn) * 6], [x + Math.cos(turn) * far, y + Math.sin(turn) * far]), hsl(hue, 95, 72), 3);
    }
  // Painted last and with its foot 4 lower than the inn's, so the tree stands in front.
  at(pen, -88, 4, () => tree(pen, 55), 0, 0.62);
}

/** The halls of the town. */
export const halls: Record<string, KitPart> = {
  town_boss: hall(den),
  town_fuben: hall(pagoda),
  town_arena: hall(arena),
  town_adventure: hall(peak),
  town_kuafu: hall(portal),
  town_activity: hall(inn),
  /** In the middle of the square. */
  town_bell: {
    size: [150, 195],
    draw: (pen, w, h) => at(pen, w / 2, h - 12, () => cauldron.draw(pen, 1), 0, 1.05),
  },
  town_name: {
    size: [120, 34],
    grid: [30, 8, 60, 18],
    // The pointed ends take 16 on each side and so lie within the outer 30 that the grid leaves.
    draw: (pen, w, h) => {
      fill(
        shape(pen, [2, h / 2], [16, 2], [w - 16, 2], [w - 2, h / 2], [w - 16, h - 2], [16, h - 2]),
        fade(pen, [0, 0, 0, h], goldLight, gold, goldDeep),
      );
      // A smaller copy of the same outline leaves a golden rim, 5 wide at the points and 3 above
      // and below.
      fill(shape(pen, [7, h / 2], [18, 5], [w - 18, 5], [w - 7, h / 2], [w - 18, h - 5], [18, h - 5]), fade(pen, [0, 0, 0, h], '#8e2c22', '#4a1410'));
    },
  },
  mingzidikuang: {
    size: [31, 28],
    grid: [7, 5, 17, 18],
    draw: (pen, w, h) => {
      fill(box(pen, 0, 0, w, h, 6), 'rgba(10, 20, 20, 0.7)');
      stroke(box(pen, 1, 1, w - 2, h - 2, 6), gold, 1.5);
    },
  },
};
