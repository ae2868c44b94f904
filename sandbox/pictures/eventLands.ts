import { lantern, stall } from './buildings';
import { fade, fill, hsl, type Pen, shape, stroke } from './draw';
import { type Kind, shadow, tree } from './plants';
import type { Placed } from './town';

/** What sets the land of an event apart: the hue of its grass, and what stands around the paved field by turns. */
interface Mood {
  hue: number;
  saturation?: number;
  stands: readonly Kind[];
  /** A red one leads over the field to its middle. */
  carpet?: boolean;
}
const WOOD = '#5a412c';
const banner = (hue: number): Kind => ({
  solid: 14,
  draw: (pen) => {
    shadow(pen, 16);
    stroke(shape(pen, [0, 0], [0, -118]), WOOD, 5);
    shape(pen, [0, -114], [46, -108], [36, -84], [48, -58], [0, -62]).closePath();
    stroke(fill(pen, fade(pen, [0, -114, 48, -60], hsl(hue, 66, 52), hsl(hue, 70, 32))), 'rgba(40, 10, 10, 0.6)', 2);
  },
});
const crystal = (hue: number): Kind => ({ solid: 26, draw: (pen) => drawCrystal(pen, hue) });
function drawCrystal(pen: Pen, hue: number): void {
  shadow(pen, 34);
  for (const [x, height, lean] of [
    [-16, 46, -10],
    [14, 58, 10],
    [0, 86, 0],
  ] as const) {
    shape(pen, [x - 11, 0], [x - 9 + lean, -height * 0.7], [x + lean, -height], [x + 10 + lean, -height * 0.66], [x + 11, 0]).closePath();
    stroke(fill(pen, fade(pen, [x, -height, x, 0], hsl(hue, 80, 82), hsl(hue, 55, 42))), hsl(hue, 50, 28, 0.8), 1.5);
  }
}
const blossom: Kind = { solid: 26, tall: 96, wide: 44, draw: (pen) => tree(pen, 60) };

/** By the number of the land's pictures, which events of one kind share. */
export const moods: Readonly<Record<number, Mood>> = {
  1105: { hue: 250, saturation: 16, stands: [crystal(285), crystal(190)] },
  1107: { hue: 18, stands: [banner(4), banner(215)] },
  1110: { hue: 222, saturation: 26, stands: [banner(48), banner(140), banner(280)] },
  1111: { hue: 2, saturation: 24, stands: [crystal(8), banner(0)] },
  1113: { hue: 192, stands: [stall(190), lantern] },
  1114: { hue: 168, saturation: 26, stands: [crystal(165), crystal(320), blossom] },
  1119: { hue: 46, saturation: 42, stands: [banner(44), lantern] },
  1125: { hue: 34, saturation: 28, stands: [banner(30), stall(30)] },
  1127: { hue: 38, stands: [stall(18), lantern] },
  1130: { hue: 345, saturation: 22, stands: [lantern, blossom] },
  1131: { hue: 350, saturation: 30, stands: [lantern, blossom], carpet: true },
};

const AROUND = 14;
/** In a ring outside the field, open where people come and go. */
export function* standing({ stands }: Mood, x: number, y: number, rx: number, ry: number): Generator<Placed> {
  for (let i = 0; i < AROUND; i++) {
    const turn = ((i + 0.5) / AROUND) * 2 * Math.PI;
    yield { x: x + Math.cos(turn) * (rx + 60), y: y + Math.sin(turn) * (ry + 50), size: 1, ...stands[i % stands.length]! };
  }
}

/** From the upper edge of the field to its middle. */
export function layCarpet(pen: Pen, x: number, y: number, ry: number): void {
  const half = 74;
  const steps = [y - ry + 12, y + 60] as const;
  fill(shape(pen, [x - half, steps[0]], [x + half, steps[0]], [x + half, steps[1]], [x - half, steps[1]]), '#a8262c');
  for (const side of [-1, 1]) stroke(shape(pen, [x + side * (half - 8), steps[0]], [x + side * (half - 8), steps[1]]), '#e0b65a', 4);
}
