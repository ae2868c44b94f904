import { box, colours, disc, type Drawing, fade, fill, glow, shape, stroke } from './draw';

/** Ridges from far to near: how high each stands, of the picture's height, and its colour. */
const ridges = [
  [0.5, 'rgba(96, 160, 156, 0.5)'],
  [0.6, 'rgba(52, 116, 116, 0.7)'],
  [0.7, 'rgba(24, 74, 76, 0.9)'],
] as const;

/** What a figure stands before in a panel: a night sky, far mountains and a round terrace. */
export const figureStage: Drawing = (pen, w, h) => {
  pen.save();
  box(pen, 2, 2, w - 4, h - 4, 14).clip();
  fill(box(pen, 0, 0, w, h), fade(pen, [0, 0, 0, h], '#102a3c', '#2c6670', '#7fb8a8', '#143634'));
  fill(disc(pen, w / 2, h * 0.36, w * 0.62), glow(pen, w / 2, h * 0.36, w * 0.62, 'rgba(255, 244, 200, 0.4)', 'rgba(255, 244, 200, 0)'));
  ridges.forEach(([top, colour], i) => {
    const peak = (n: number): number => h * (top - 0.09 * Math.abs(Math.sin(n * 2.3 + i * 1.7)));
    const slopes = [0, 1, 2, 3].map((n) => [(w * (n + 0.5)) / 4, peak(n) - h * 0.1, (w * (n + 1)) / 4, peak(n + 4) + h * 0.05]);
    fill(shape(pen, [0, h], [0, h * top], ...slopes, [w, h]), colour);
  });
  fill(disc(pen, w / 2, h * 0.865, w * 0.42, h * 0.06), '#0f2b2a');
  fill(disc(pen, w / 2, h * 0.845, w * 0.42, h * 0.06), fade(pen, [0, h * 0.78, 0, h * 0.9], '#5f9c8c', '#2c6458'));
  for (const reach of [1, 0.78]) stroke(disc(pen, w / 2, h * 0.845, w * 0.42 * reach, h * 0.06 * reach), 'rgba(251, 231, 168, 0.6)', 2);
  pen.restore();
  stroke(box(pen, 2, 2, w - 4, h - 4, 14), colours.gold, 2.5);
};
