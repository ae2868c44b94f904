import { battleEffects } from './battleEffects';
import { at, box, colours, dice, disc, fade, fill, glow, hsl, type Pen, pick, shape, stroke } from './draw';

/** Draws one moment of an effect around (0, 0); `time` runs from 0 to 1. */
export type Effect = (pen: Pen, time: number) => void;

/** A light that runs around an item's frame. */
const ring =
  (hue: number): Effect =>
  (pen, time) => {
    stroke(disc(pen, 0, 0, 42), hsl(hue, 95, 70, 0.35), 5);
    for (let i = 0; i < 14; i++) {
      const turn = (time - i * 0.025) * Math.PI * 2;
      for (const side of [0, Math.PI])
        fill(disc(pen, Math.cos(turn + side) * 42, Math.sin(turn + side) * 42, 8 - i * 0.5), hsl(hue, 100, 88 - i * 2, 0.8 - i * 0.055));
    }
  };
/** The edge of an item's cell in all colours. */
const rainbow: Effect = (pen, time) => {
  for (let i = 0; i < 3; i++) stroke(box(pen, -41 + i, -41 + i, 82 - 2 * i, 82 - 2 * i, 8), hsl((time * 360 + i * 70) % 360, 95, 65, 0.95), 3);
  const turn = time * Math.PI * 2;
  fill(disc(pen, Math.cos(turn) * 40, Math.sin(turn) * 40, 9), glow(pen, Math.cos(turn) * 40, Math.sin(turn) * 40, 9, '#ffffff', '#ffffff00'));
};
/** A coin that turns; `hue` tells one money from another. */
const money =
  (hue: number): Effect =>
  (pen, time) =>
    at(pen, 0, 0, () => {
      pen.scale(Math.max(Math.abs(Math.cos(time * Math.PI * 2)), 0.15), 1);
      fill(disc(pen, 0, 0, 18), glow(pen, -5, -6, 24, hsl(hue, 100, 88), hsl(hue, 90, 58), hsl(hue, 80, 34)));
      stroke(disc(pen, 0, 0, 17), colours.ink, 2);
      fill(box(pen, -5, -5, 10, 10, 2), hsl(hue, 70, 26));
    });
/** Where the pips of a face lie, by its points. */
const pips: Readonly<Record<number, readonly (readonly [number, number])[]>> = {
  1: [[0, 0]],
  2: [
    [-1, -1],
    [1, 1],
  ],
  3: [
    [-1, -1],
    [0, 0],
    [1, 1],
  ],
  4: [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ],
  5: [
    [-1, -1],
    [1, -1],
    [0, 0],
    [-1, 1],
    [1, 1],
  ],
  6: [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [-1, 1],
    [1, 1],
  ],
};
/** It tumbles through six frames; the other six show its faces. */
const die: Effect = (pen, time) => {
  const frame = Math.round(time * 12);
  const points = (frame % 6) + 1;
  const paint = (): void => {
    fill(box(pen, -36, -36, 72, 72, 14), fade(pen, [0, -36, 0, 36], '#ffffff', '#f3e6c8', '#c9a86a'));
    stroke(box(pen, -36, -36, 72, 72, 14), '#8a5a24', 3);
    for (const [x, y] of pips[points]!) fill(disc(pen, x * 19, y * 19, points === 1 ? 12 : 7.5), points % 3 === 1 ? '#c8322a' : '#2a2320');
  };
  at(pen, 0, frame < 6 ? -10 * Math.sin(frame * 1.3) : 0, paint, frame < 6 ? frame * 1.1 : 0);
};
/** Rays that open and go out. */
const burst =
  (hue: number): Effect =>
  (pen, time) => {
    pen.globalAlpha = Math.sin(time * Math.PI);
    fill(disc(pen, 0, 0, 60), glow(pen, 0, 0, 60, '#ffffff', hsl(hue, 100, 75, 0.8), hsl(hue, 100, 70, 0)));
    for (let i = 0; i < 12; i++)
      at(pen, 0, 0, () => fill(shape(pen, [-3, -14], [0, -30 - time * 38], [3, -14]), hsl(hue, 100, 90, 0.9)), (i * Math.PI) / 6 + time);
    pen.globalAlpha = 1;
  };
/** Sparks that rise. */
const sparks =
  (hue: number): Effect =>
  (pen, time) => {
    const roll = dice(`sparks${hue}`);
    for (let i = 0; i < 16; i++) {
      const x = (roll() - 0.5) * 84;
      const phase = (roll() + time) % 1;
      const size = 2 + roll() * 4;
      const y = 44 - phase * 92;
      pen.globalAlpha = Math.sin(phase * Math.PI);
      fill(disc(pen, x, y, size * 2.4), glow(pen, x, y, size * 2.4, '#ffffff', hsl(hue, 100, 75, 0.9), hsl(hue, 100, 70, 0)));
    }
    pen.globalAlpha = 1;
  };
/** Stars that light up one after the other around an icon of the HUD. */
const twinkle: Effect = (pen, time) => {
  for (let i = 0; i < 7; i++) {
    const turn = i * 2.4;
    const size = 13 * Math.sin(((time + i / 7) % 1) * Math.PI) ** 2 + 0.1;
    at(pen, Math.cos(turn) * 29, Math.sin(turn) * 25 - 8, () => {
      fill(disc(pen, 0, 0, size), glow(pen, 0, 0, size, 'rgba(255, 226, 130, 0.9)', 'rgba(255, 200, 80, 0)'));
      fill(shape(pen, [0, -size], [0, 0, size, 0], [0, 0, 0, size], [0, 0, -size, 0], [0, 0, 0, -size]), '#ffffff');
    });
  }
};
/** Water in a vessel, whose surface is at 0. */
const water: Effect = (pen, time) => {
  const turn = time * Math.PI * 2;
  const side = 72;
  for (const [shift, style] of [
    [Math.PI, 'rgba(120, 226, 255, 0.55)'],
    [0, fade(pen, [0, 0, 0, side], '#5fd0f2', '#17598f')],
  ] as const) {
    const rise = Math.sin(turn + shift) * 5;
    fill(shape(pen, [-side, 0], [-side / 2, -rise * 2, 0, 0], [side / 2, rise * 2, side, 0], [side, side], [-side, side]), style);
  }
};
/** Light that runs along a line. */
const stream: Effect = (pen, time) => {
  stroke(shape(pen, [-68, 0], [68, 0]), 'rgba(255, 214, 120, 0.45)', 4);
  for (let i = 0; i < 4; i++) {
    const x = (((time + i / 4) % 1) - 0.5) * 130;
    fill(disc(pen, x, 0, 9, 5), glow(pen, x, 0, 9, '#ffffff', 'rgba(255, 220, 120, 0)'));
  }
};
/** A hand that taps. */
const finger: Effect = (pen, time) => {
  const press = Math.abs(Math.sin(time * Math.PI * 2));
  stroke(disc(pen, 0, 0, 10 + press * 26), `rgba(255, 232, 150, ${1 - press})`, 4);
  at(
    pen,
    6 + press * 8,
    8 + press * 10,
    () => {
      pen.scale(0.8, 0.8); // it has to stay within its frame
      shape(pen, [0, 0], [7, -6, 14, 0], [24, 24], [44, 22, 46, 42], [44, 62], [18, 62], [4, 40, 0, 30], [-4, 20, 6, 22, 10, 28]).closePath();
      fill(pen, fade(pen, [0, 0, 0, 60], '#fff3de', '#f3c99c'));
      stroke(pen, colours.ink, 2.5);
    },
    -0.5,
  );
};

/** Where a walk on a map leads: rings that close in on the ground. */
const goal: Effect = (pen, time) => {
  for (const late of [0, 0.35]) {
    const part = Math.min(Math.max((time - late) / 0.65, 0), 1);
    const reach = 44 - 34 * part;
    stroke(disc(pen, 0, 0, reach, reach * 0.45), hsl(48, 100, 72, Math.sin(part * Math.PI)), 5);
  }
};

/** As deep as water is drawn. */
const vessel: Effect = (pen) => {
  fill(box(pen, -36, -36, 72, 72, 5), '#0b1817');
  stroke(box(pen, -35, -35, 70, 70, 5), '#d6a94f', 2);
};

const named: Record<string, Effect> = {
  ...battleEffects,
  UI_111: water,
  UI_112: stream,
  UI_120: goal,
  UI_115: rainbow,
  UI_145: ring(44),
  UI_146: stream,
  UI_147: burst(44),
  UI_148: water,
  UI_149: burst(190),
  UI_171: water,
  UI_172: vessel,
  UI_179: twinkle,
  UI_180: rainbow,
  UI_1001: die,
  UI_2001: money(32),
  UI_2002: money(150),
  UI_2003: money(46),
};

export function effectOf(key: string): Effect {
  const roll = dice(key);
  if (key === 'UI_finger_click') return finger;
  if (named[key]) return named[key];
  if (key === 'UI_114') return ring(44);
  return pick(roll, [ring, ring, burst, sparks])(pick(roll, [44, 30, 190, 280, 140]));
}
