import { box, disc, fade, fill, glow, qualities, shape, stroke } from './draw';
import type { KitPart } from './kit';

/** By quality, as item cells name them. */
const hues = ['bai', 'lv', 'lan', 'zi', 'cheng', 'hong', 'huang'];
const CELL = 84;

const base = (colour: string): KitPart => ({
  size: [CELL, CELL],
  draw: (pen, w, h) => {
    fill(box(pen, 2, 2, w - 4, h - 4, 8), '#1a2422');
    fill(box(pen, 2, 2, w - 4, h - 4, 8), glow(pen, w / 2, h * 0.55, w * 0.62, `${colour}cc`, `${colour}55`, `${colour}22`));
  },
});
/** Lies over the icon, so only its edge is drawn. */
const frame = (colour: string): KitPart => ({
  size: [CELL, CELL],
  draw: (pen, w, h) => {
    stroke(box(pen, 2, 2, w - 4, h - 4, 8), '#5a4420', 4);
    stroke(box(pen, 3, 3, w - 6, h - 6, 7), colour, 3);
    for (const [x, y] of [
      [4, 4],
      [w - 4, 4],
      [4, h - 4],
      [w - 4, h - 4],
    ])
      fill(disc(pen, x!, y!, 3.5), '#f2dfa6');
  },
});

/** The plainer one of dark panels. */
const thinFrame = (colour: string): KitPart => ({
  size: [CELL, CELL],
  draw: (pen, w, h) => void stroke(box(pen, 3, 3, w - 6, h - 6, 12), colour, 4),
});

/** Pictures that the client's own code names: of item cells and of the overlays above all panels. */
export const itemFrames: Record<string, KitPart> = {
  ...Object.fromEntries(hues.map((hue, i) => [`65${hue}di`, base(qualities[i]!)])),
  ...Object.fromEntries(hues.map((hue, i) => [`65${hue}kuang`, frame(qualities[i]!)])),
  ...Object.fromEntries(hues.map((hue, i) => [`65${hue}kuang2`, thinFrame(qualities[i]!)])),
  '65huodexiaochuangdi': {
    size: [120, 54],
    grid: [50, 10, 20, 34],
    draw: (pen, w, h) => fill(box(pen, 0, 0, w, h, 4), fade(pen, [0, 0, w, 0], '#0b181700', ...Array<string>(4).fill('#0b1817f0'), '#0b181700')),
  },
  '02jinengming2': {
    size: [108, 24],
    grid: [13, 3, 82, 18],
    draw: (pen, w, h) => fill(box(pen, 0, 0, w, h, 10), '#0b1817e0'),
  },
  '02quan': {
    size: [88, 88],
    draw: (pen, w) => {
      const m = w / 2;
      fill(disc(pen, m, m, m - 1), 'rgba(8, 20, 19, 0.88)'); // it turns over whatever is on the screen
      for (let i = 0; i < 8; i++) {
        const turn = (i * Math.PI) / 4;
        fill(disc(pen, m + Math.cos(turn) * 24, m + Math.sin(turn) * 24, 3 + i / 2), `rgba(247, 220, 150, ${0.3 + i * 0.1})`);
      }
    },
  },
  '64zhandouli': {
    size: [92, 44],
    draw: (pen, w, h) => {
      stroke(shape(pen, [8, h - 8], [w / 2, 6], [w - 8, h - 8]), '#f2cf74', 4);
      stroke(shape(pen, [18, h - 6], [w / 2, 18], [w - 18, h - 6]), '#e0782c', 4);
    },
  },
};
