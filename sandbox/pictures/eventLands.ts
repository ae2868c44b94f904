import { lantern, stall } from './buildings';
import { fade, fill, hsl, type Pen, shape, stroke } from './draw';
import { type Kind, shadow, tree } from './plants';
import type { Placed } from './town';

/** What sets the land of an event apart: the hue of its grass, and what stands around the paved field by turns. */
interface Mood {
  hue: number;
  saturation?: number;
  stands: readonly Kind[];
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

/** By the number of the land's pictures: wars, bosses, the barbecue, weddings. */
export const moods: Readonly<Record<number, Mood>> = {
  1105: { hue: 250, saturation: 16, stands: [crystal(285), crystal(190)] },
  1107: { hue: 18, stands: [banner(4), banner(215)] },
  1127: { hue: 38, stands: [stall(18), lantern] },
  1130: { hue: 345, saturation: 22, stands: [lantern, blossom] },
};

const AROUND = 14;
/** In a ring outside the field, open where people come and go. */
export function* standing({ stands }: Mood, x: number, y: number, rx: number, ry: number): Generator<Placed> {
  for (let i = 0; i < AROUND; i++) {
    const turn = ((i + 0.5) / AROUND) * 2 * Math.PI;
    yield { x: x + Math.cos(turn) * (rx + 60), y: y + Math.sin(turn) * (ry + 50), size: 1, ...stands[i % stands.length]! };
  }
}
