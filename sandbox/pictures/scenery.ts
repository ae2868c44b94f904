/*
 * Paints a landscape from back to front, since later shapes cover earlier ones: sky, glow and sun,
 * five ridges, then the pavilion with its pines. One `roll` made from the name feeds the hue, the
 * sun, the ridges and the pavilion in that order, so an extra call to it shifts all later values.
 * Pavilion and pine draw around their own origin and leave place and scale to `at`.
 */
import { at, dice, disc, type Drawing, fade, fill, glow, hsl, type Pen, shape, stroke } from './draw';

/** Mountains in the mist, with a sun, pines and a pavilion. */
export const scenery =
  (name: string): Drawing =>
  (pen, width, height) => {
    const roll = dice(name);
    // The roll must stay below 1: 0.6 gives index 2 and hue 265, while 1 would give index 4 and no
    // hue.
    const hue = [168, 205, 265, 330][Math.floor(roll() * 4)]!;
    pen.fillStyle = fade(pen, [0, 0, 0, height], hsl(hue + 20, 45, 34), hsl(hue, 40, 66), hsl(hue + 180, 60, 86));
    pen.fillRect(0, 0, width, height);
    const sunX = width * (0.25 + roll() * 0.5);
    const sunY = height * 0.24;
    const sun = Math.min(width, height) * 0.09;
    fill(
      disc(pen, sunX, sunY, sun * 3.4),
      glow(pen, sunX, sunY, sun * 3.4, 'rgba(255, 245, 215, 0.9)', 'rgba(255, 240, 200, 0.25)', 'rgba(255, 240, 200, 0)'),
    );
    fill(disc(pen, sunX, sunY, sun), '#fff8e6');
    // Later ridges stand lower and darker, from 36% of the height at lightness 62 to 84% at
    // lightness 18.
    for (let layer = 0; layer < 5; layer++) ridge(pen, width, height, height * (0.36 + layer * 0.12), hsl(hue, 34, 62 - layer * 11), roll);
    pavilion(pen, width * (0.2 + roll() * 0.6), height * 0.86, Math.min(width, height) / 420, hue);
  };

function ridge(pen: Pen, width: number, height: number, base: number, colour: string, roll: () => number): void {
  const steps = 9;
  const tops = Array.from({ length: steps + 1 }, () => base - roll() * height * 0.13);
  pen.beginPath();
  pen.moveTo(0, height);
  pen.lineTo(0, tops[0]!);
  for (let i = 1; i <= steps; i++) {
    const from = tops[i - 1]!;
    const to = tops[i]!;
    const step = width / steps;
    // Both control points keep the height of their own end, so the curve is level at each top and
    // neighbours join without a corner.
    pen.bezierCurveTo((i - 0.6) * step, from, (i - 0.4) * step, to, i * step, to);
  }
  pen.lineTo(width, height);
  // Swaps the last two characters for a new alpha, so `colour` must end in a one-character alpha
  // and a bracket.
  fill(pen, fade(pen, [0, base - height * 0.13, 0, base + height * 0.16], colour, `${colour.slice(0, -2)}0.55)`));
}

export function pavilion(pen: Pen, x: number, y: number, scale: number, hue: number): void {
  at(
    pen,
    x,
    y,
    () => {
      for (const side of [-90, 84, 120]) pine(pen, side, 20, 1 + Math.abs(side) / 300, hue);
      pen.fillStyle = '#4a2a22';
      for (const post of [-38, -14, 10, 34]) pen.fillRect(post, -42, 5, 46);
      pen.fillRect(-52, 2, 104, 8);
      // The lower roof ends at -70, just where the eaves of the upper one begin.
      for (const [top, reach] of [
        [-44, 66],
        [-74, 46],
      ] as const) {
        shape(
          pen,
          [-reach, top + 4],
          [-reach * 0.5, top - 4, -reach * 0.36, top - 26],
          [reach * 0.36, top - 26],
          [reach * 0.5, top - 4, reach, top + 4],
        ).closePath();
        fill(pen, fade(pen, [0, top - 26, 0, top + 4], hsl(hue, 38, 42), hsl(hue, 42, 20)));
        stroke(pen, '#d6a94f', 2);
      }
    },
    0,
    scale,
  );
}

export function pine(pen: Pen, x: number, y: number, scale: number, hue = 150): void {
  at(
    pen,
    x,
    y,
    () => {
      fill(shape(pen, [-4, 0], [-2, -40], [2, -40], [4, 0]), '#4b3626');
      for (const [top, reach] of [
        [-26, 27],
        [-44, 22],
        [-60, 15],
      ] as const)
        fill(
          shape(pen, [-reach, top + 10], [0, top - 22], [reach, top + 10], [0, top + 16, -reach, top + 10]),
          fade(pen, [-reach, top, reach, top + 10], hsl(hue, 36, 42), hsl(hue, 42, 22)),
        );
    },
    0,
    scale,
  );
}
