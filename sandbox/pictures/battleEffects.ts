/*
 * Draws the clips of skills and buffs, each a function of a pen and a time that runs from 0 to 1.
 * Nothing is remembered between frames: shape, size and alpha are worked out anew from the time,
 * so a frame can be drawn alone and in any order. `part` picks out a stretch of the whole time and
 * `hill` swells and dies away, while `faint` sets the alpha around a drawing. Factories such as
 * `cuts` and `blast` make several clips from one drawing by changing hue or direction.
 */
import { at, disc, dice, fade, fill, glow, hsl, type Pen, shape, stroke } from './draw';
import type { Effect } from './effects';

const TURN = Math.PI * 2;
/**
 * 0 at the start, 1 at half time and 0 again at the end.
 */
const hill = (time: number): number => Math.sin(time * Math.PI);
/** How far it is within a stretch of the whole time. */
const part = (time: number, from: number, to: number): number => Math.min(Math.max((time - from) / (to - from), 0), 1);
/**
 * Sets the alpha and does not multiply it, so of two nested calls the inner one counts.
 */
function faint(pen: Pen, alpha: number, drawing: () => void): void {
  pen.save();
  pen.globalAlpha = alpha;
  drawing();
  pen.restore();
}
const flash = (pen: Pen, radius: number, hue: number): Pen =>
  fill(disc(pen, 0, 0, radius), glow(pen, 0, 0, radius, '#ffffff', hsl(hue, 100, 70, 0.6), hsl(hue, 100, 60, 0)));

/** The trace of a blade. */
function cut(pen: Pen, time: number, hue: number): void {
  // The tip crosses from -66 to 66 in the first 0.3 of the time; at 0.15 it is at 0.
  const tip = -66 + 132 * part(time, 0, 0.3);
  const belly = 34 * (1 - time) + 8;
  // At 0 nothing may show, because `cuts` passes 0 to a blade whose turn has not come. The trace
  // is then full until 0.5 and fades to the end.
  faint(pen, time ? 1 - part(time, 0.5, 1) : 0, () => {
    fill(shape(pen, [-66, 8], [(tip - 66) / 2, -belly - 8, tip, 8], [(tip - 66) / 2, 4, -66, 8]), hsl(hue, 100, 62, 0.75));
    fill(shape(pen, [-62, 6], [(tip - 62) / 2, -belly + 2, tip - 3, 6], [(tip - 62) / 2, -6, -62, 6]), '#ffffff');
  });
}
/**
 * Each cut begins 0.18 after the one before, and they end together. With three, the last runs from
 * 0.36 to 1 and is half done at 0.68.
 */
const cuts =
  (hue: number, ...turns: number[]): Effect =>
  (pen, time) =>
    turns.forEach((turn, i) => at(pen, 0, 0, () => cut(pen, part(time, i * 0.18, 1), hue), turn));

/** Spikes of ice shoot from the ground. */
const frost: Effect = (pen, time) => {
  // The root makes the ice shoot up and then slow down: a quarter into the growing it already has
  // half its height.
  const grown = Math.sqrt(part(time, 0, 0.3));
  faint(pen, 1 - part(time, 0.6, 1), () => {
    // The tallest spike is last, so it stands before the others.
    for (const [turn, length] of [
      [-0.9, 58],
      [0.85, 64],
      [-0.42, 92],
      [0.4, 86],
      [0, 118],
    ] as const) {
      const spike = (): Pen => shape(pen, [-5, 0], [-12, -length * 0.4], [0, -length], [12, -length * 0.4], [5, 0]);
      const ice = (): Pen => stroke(fill(spike(), fade(pen, [-12, 0, 12, 0], '#ffffffdd', '#9fe4ffcc', '#3a8fe0cc')), '#eafaff', 1.5);
      // One number gives both lean and place: the spike turned by -0.9 starts 12.6 left of the
      // middle.
      at(pen, turn * 14, 58, ice, turn, grown);
    }
  });
};

/** Lightning strikes the lower edge. */
const lightning: Effect = (pen, time) => {
  // The seed changes six times in a clip, so the bolt holds its shape for a sixth of the time and
  // then jumps.
  const roll = dice(`lightning${Math.floor(time * 6)}`);
  // The eighth point is fixed at 0, 56, so that the bolt ends where the flash is drawn.
  const points = Array.from({ length: 8 }, (_, i) => [i < 7 ? (roll() - 0.5) * 30 : 0, -72 + (i + 1) * 16]);
  faint(pen, 1 - part(time, 0.55, 1), () => {
    pen.lineJoin = 'round';
    stroke(shape(pen, [0, -72], ...points), hsl(250, 100, 72, 0.45), 9);
    stroke(shape(pen, [0, -72], ...points), '#ffffff', 2.5);
    at(pen, 0, 56, () => flash(pen, 22 + time * 26, 250), 0, 1, 0.32);
  });
};

/** Golden rings close around whoever is to be caught. */
const snare: Effect = (pen, time) => {
  faint(pen, 0.4 * hill(time), () => flash(pen, 62, 46));
  for (const [i, y] of [-26, 0, 26].entries()) {
    // Rings close from 68 to 42, each 0.08 after the one above it, so the third closes between
    // 0.16 and 0.56. The sine lets them tremble by 3.
    const reach = 68 - 26 * part(time, i * 0.08, 0.4 + i * 0.08) + 3 * Math.sin(time * TURN * 3);
    stroke(disc(pen, 0, y, reach, reach * 0.28), hsl(46, 100, 72, Math.min(1, 3 * hill(time))), 4);
  }
};

/** Light rises from a circle on the ground. */
const pillar =
  (hue: number): Effect =>
  (pen, time) =>
    faint(pen, hill(time), () => {
      fill(shape(pen, [-44, 0], [-34, -72], [34, -72], [44, 0]), fade(pen, [0, -72, 0, 0], hsl(hue, 100, 80, 0), hsl(hue, 100, 80, 0.85)));
      // One ring stays at 44; the other grows from 30 to 68 and passes it after a little more than
      // a third of the time.
      for (const reach of [44, 30 + 38 * time]) stroke(disc(pen, 0, 0, reach, reach * 0.36), hsl(hue, 100, 82), 3);
    });
const blast =
  (hue: number): Effect =>
  (pen, time) =>
    faint(pen, 1 - part(time, 0.4, 1), () => {
      flash(pen, 30 + 40 * Math.sqrt(time), hue);
      stroke(disc(pen, 0, 0, 14 + 54 * Math.sqrt(time)), hsl(hue, 100, 84), 6 * (1 - time));
    });

const shield: Effect = (pen, time) => {
  // The rim swings between 0.28 and 0.52 and is 0.4 at both ends. The arc below goes round exactly
  // once, so the clip can repeat without a jump.
  const rim = 0.4 + 0.12 * Math.sin(time * TURN);
  at(pen, 0, 0, () => fill(disc(pen, 0, 0, 68), glow(pen, 0, 0, 68, '#7fd8ff00', '#7fd8ff00', '#7fd8ff14', hsl(195, 100, 78, rim))), 0, 0.8, 1);
  pen.beginPath();
  pen.ellipse(0, 0, 54, 68, 0, time * TURN, time * TURN + 0.9);
  stroke(pen, '#ffffffaa', 2);
};
/** Beside the bar: an attribute is raised (1) or lowered (-1). */
const arrow =
  (hue: number, up: 1 | -1): Effect =>
  (pen, time) => {
    const outline = (): Pen => shape(pen, [0, -11], [10, 1], [4, 1], [4, 10], [-4, 10], [-4, 1], [-10, 1], [0, -11]);
    const body = (): Pen => stroke(fill(outline(), fade(pen, [0, -11, 0, 10], '#fffbe0', hsl(hue, 95, 55))), '#2a1410', 1.5);
    // A negative `up` turns the arrow over and makes it dip by 3 at half time instead of rising.
    at(pen, 0, -3 * up * hill(time), body, 0, 1, up);
  };

/** The clips of skills, buffs and summons. */
export const battleEffects: Record<string, Effect> = {
  skills_cut: cuts(205, -0.7),
  skills_cross: cuts(24, -0.75, 0.75),
  skills_storm: cuts(46, -0.9, 0.9, 0.05),
  skills_frost: frost,
  skills_lightning: lightning,
  skills_snare: snare,
  skills_blast: blast(280),
  buff_1: shield,
  buff_3: arrow(14, 1),
  buff_4: arrow(270, -1),
  buff_5: blast(20),
  UI_121: blast(46),
  UI_122: pillar(46),
  UI_123: pillar(180),
};
