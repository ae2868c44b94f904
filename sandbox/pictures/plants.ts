import { disc, fade, fill, hsl, type Pen, pick, shape, stroke } from './draw';
import { pine } from './scenery';

/** What a thing on the map is, apart from its place; drawn with its foot at (0, 0). */
export interface Kind {
  /** Within this many pixels nobody can stand; less above and below. */
  solid: number;
  /** How far it rises and reaches to the sides: who stands there is behind it. */
  tall?: number;
  wide?: number;
  draw(pen: Pen, size: number): void;
}

export const shadow = (pen: Pen, reach: number): Pen => fill(disc(pen, 4, 0, reach, reach * 0.36), 'rgba(20, 30, 15, 0.3)');

/** What grows in the open, and more the further from the road. */
export function wildThing(chance: number, fromRoad: number, roll: () => number): Kind {
  const hue = roll() * 60;
  if (fromRoad > 170 && chance < 0.07) return { solid: 78, draw: pond };
  if (chance < 0.46) return { solid: 26, tall: 96, wide: 44, draw: (pen) => tree(pen, hue) };
  if (chance < 0.62) return { solid: 26, tall: 96, wide: 34, draw: (pen) => (shadow(pen, 30), pine(pen, 0, 0, 1.25, 130 + hue / 2)) };
  if (chance < 0.74) return { solid: 30, draw: rock };
  const petal = pick(roll, ['#f6e27a', '#f2a6c0', '#ffffff', '#b9a2ee']);
  return { solid: 0, draw: (pen) => flowers(pen, petal) };
}

/** Above 48 it blossoms. */
export function tree(pen: Pen, hue: number): void {
  shadow(pen, 40);
  fill(shape(pen, [-8, 2], [-4, -40], [5, -40], [9, 2]), '#5a412c');
  const [dark, light] = hue > 48 ? ['#c46f8c', '#f7c3d0'] : [hsl(90 + hue, 40, 27), hsl(80 + hue, 45, 48)];
  for (const [x, y, size] of [
    [-24, -52, 25],
    [24, -50, 25],
    [0, -72, 32],
    [2, -46, 27],
  ] as const)
    fill(disc(pen, x, y, size, size * 0.86), fade(pen, [x, y - size, x, y + size], light, dark));
}
function rock(pen: Pen): void {
  shadow(pen, 32);
  shape(pen, [-28, 2], [-22, -18], [-6, -30], [14, -24], [28, -4], [24, 6], [-20, 8]).closePath();
  stroke(fill(pen, fade(pen, [0, -30, 0, 8], '#b9bcb2', '#6c7068')), 'rgba(40, 44, 40, 0.6)', 1.5);
  fill(shape(pen, [-6, -30], [14, -24], [4, -12], [-14, -14]), 'rgba(255, 255, 255, 0.25)');
}
export function flowers(pen: Pen, petal: string): void {
  for (const [x, y] of [
    [-18, 0],
    [-4, -8],
    [10, 2],
    [20, -6],
  ] as const) {
    for (let i = 0; i < 5; i++) fill(disc(pen, x + Math.cos(i * 1.26) * 3.4, y + Math.sin(i * 1.26) * 3, 2.6), petal);
    fill(disc(pen, x, y, 2), '#d98a1c');
  }
}
function pond(pen: Pen): void {
  fill(disc(pen, 0, 0, 74, 44), '#8d7a52');
  fill(disc(pen, 0, 2, 66, 37), fade(pen, [0, -36, 0, 40], '#3c7f96', '#8ecbd4'));
  for (const [x, y, reach] of [
    [-20, -6, 22],
    [16, 10, 26],
  ] as const)
    stroke(disc(pen, x, y, reach, reach * 0.28), 'rgba(255, 255, 255, 0.35)', 1.5);
  for (const [x, y] of [
    [-34, 10],
    [30, -12],
  ] as const) {
    fill(disc(pen, x, y, 10, 6), '#4f9a4c');
    fill(disc(pen, x + 2, y - 4, 4.5), '#f2a6c0');
  }
}
