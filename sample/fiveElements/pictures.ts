/*
 * Draws the signs of the five elements panels: pearls for the elements, nested rings for the
 * chains, the taiji and the eight-sided ground. pearl and rings are makers that bake a sign or a
 * count into a drawing, while taiji and eightSided are drawings used as they are. Everything is
 * built from discs and paths around the middle of a square.
 */
import { colours, disc, type Drawing, fade, fill, glow, hsl, shape, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

const { gold, goldLight, goldDeep, ink, paper } = colours;
/** A pearl with a sign. */
const pearl = (sign: string, hue: number, saturation = 70): KitPart => ({
  size: [96, 96],
  draw: (pen, w) => {
    const r = w / 2;
    // The gold disc is 3 pixels larger than the pearl painted over it, and stays visible as its
    // rim.
    fill(disc(pen, r, r, r - 1), goldDeep);
    fill(disc(pen, r, r, r - 4), glow(pen, r * 0.7, r * 0.6, r * 1.3, hsl(hue, saturation, 82), hsl(hue, saturation, 46), hsl(hue, saturation, 22)));
    stroke(disc(pen, r, r, r - 4), goldLight, 2);
    write(pen, sign, r, r + 2, 46, '#fffbe8', ink);
  },
});
/** So many rings, one in the other. */
const rings = (count: number): KitPart => ({
  size: [130, 130],
  draw: (pen, w) => {
    const r = w / 2;
    fill(disc(pen, r, r, r - 2), glow(pen, r, r, r, 'rgba(255, 236, 170, 0.9)', 'rgba(120, 60, 20, 0.2)'));
    // Each ring lies 9 further in: at a size of 130 the radii are 59, 50, 41, 32 and 23, which
    // leaves room for the sign.
    for (let i = 0; i < count; i++) stroke(disc(pen, r, r, r - 6 - i * 9), hsl(40 + i * 62, 85, 62), 5);
    // The blank in front stands for a count of 1, so 2 picks the sign for two. Counts run from 1
    // to 5.
    write(pen, ' 二三四五'[count - 1]!, r, r + 2, 36, '#fffbe8', ink);
  },
});
/** Light and dark, each with a seed of the other. */
const taiji: Drawing = (pen, w) => {
  const r = w / 2 - 4;
  // Moves the origin to the middle, so all that follows is measured from there.
  pen.translate(w / 2, w / 2);
  fill(disc(pen, 0, 0, r + 3), gold);
  fill(disc(pen, 0, 0, r), paper);
  pen.beginPath();
  // Three arcs make the dark half, each beginning where the last one ended: the left side from
  // bottom to top, a bulge to the right down to the middle, and a hollow back to the bottom. The
  // last runs counterclockwise; otherwise it would bulge to the right too.
  pen.arc(0, 0, r, Math.PI / 2, -Math.PI / 2);
  pen.arc(0, -r / 2, r / 2, -Math.PI / 2, Math.PI / 2);
  pen.arc(0, r / 2, r / 2, -Math.PI / 2, Math.PI / 2, true);
  fill(pen, ink);
  fill(disc(pen, 0, -r / 2, r / 7), paper);
  fill(disc(pen, 0, r / 2, r / 7), ink);
};
const eightSided: Drawing = (pen, w) => {
  // The half step puts corners at 22.5°, 67.5° and so on, so that a flat side lies on top instead
  // of a point.
  const corners = Array.from({ length: 8 }, (_, i) => [
    w / 2 + (w / 2 - 3) * Math.cos(((i + 0.5) * Math.PI) / 4),
    w / 2 + (w / 2 - 3) * Math.sin(((i + 0.5) * Math.PI) / 4),
  ]);
  const [start, ...others] = corners as [[number, number], ...number[][]];
  fill(shape(pen, start, ...others), fade(pen, [0, 0, 0, w], '#2b4a58', '#12222c'));
  // fill closes a path by itself but stroke does not; without this the eighth side would lack its
  // border.
  pen.closePath();
  stroke(pen, gold, 4);
};

export const parts: Record<string, KitPart> = {
  '201jinyuansu': pearl('金', 46),
  '201muyuansu': pearl('木', 120),
  '201shuiyuansu': pearl('水', 210),
  '201huoyuansu': pearl('火', 8),
  '201tuyuansu': pearl('土', 28, 45),
  '201erchong': rings(2),
  '201sanchong': rings(3),
  '201sichong': rings(4),
  '201wuchong': rings(5),
  '201hunyuan': { size: [120, 120], draw: taiji },
  '201taiji': { size: [140, 140], draw: taiji },
  '201guadi': { size: [84, 84], draw: eightSided },
  '201xuanzhong': { size: [96, 96], draw: (pen, w) => void stroke(disc(pen, w / 2, w / 2, w / 2 - 4), '#ffe27a', 5) },
};
