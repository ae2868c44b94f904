/*
 * Paints round medallions with a small mark in the middle, and the backdrops that stand behind a
 * new role. `loginIcon` takes a name first and returns a drawing that lays shadow, gold rim and
 * coloured ground over one another before the mark goes on top. The marks know nothing of the
 * picture's size: they draw around (0, 0) and are scaled from outside. The stage and the dais, by
 * contrast, use fixed pixels for their heights and radii.
 */
import { at, box, colours, disc, type Drawing, fade, fill, glow, type Pen, shape, stroke, write } from './draw';

const { jadeDeep, jadeLight, gold, goldDeep, goldLight, paper, ink, red } = colours;

/** The small pictures of the log-in and the making of a role, in the middle of a medallion. */
const marks: Record<string, (pen: Pen) => void> = {
  notice: (pen) => {
    fill(shape(pen, [-15, -6], [-4, -6], [12, -17], [12, 17], [-4, 6], [-15, 6]), goldLight);
    stroke(shape(pen, [18, -8], [24, 0, 18, 8]), goldLight, 3);
    stroke(shape(pen, [-8, 8], [-5, 17]), goldLight, 5);
  },
  agreement: (pen) => {
    fill(box(pen, -14, -17, 28, 34, 3), paper);
    for (const y of [-9, -2, 5]) stroke(shape(pen, [-8, y], [8, y]), ink, 2);
    fill(disc(pen, 8, 12, 5), red);
  },
  dice: (pen) => {
    fill(box(pen, -15, -15, 30, 30, 7), paper);
    for (const [x, y] of [
      [-7, -7],
      [7, 7],
      [0, 0],
      [7, -7],
      [-7, 7],
    ] as const)
      fill(disc(pen, x, y, 3.2), red);
  },
  boy: (pen) => write(pen, '男', 0, 1, 34, '#e6f6ff', '#123a52'),
  girl: (pen) => write(pen, '女', 0, 1, 34, '#ffeef4', '#5c1a38'),
};
const grounds: Record<string, [string, string]> = { boy: ['#5fa8d8', '#1f4a78'], girl: ['#e08aac', '#82284f'] };

export const loginIcon =
  (name: string): Drawing =>
  (pen, width) => {
    const middle = width / 2;
    // A name without a ground of its own gets jade, and one without a mark leaves the medallion
    // empty instead of failing.
    const [light, dark] = grounds[name] ?? [jadeLight, jadeDeep];
    // At a width of 96 the shadow has radius 46.5 around y 49.5, so it ends exactly at the lower
    // edge. The rim's radius is 45.5 and the ground's 42, which leaves 3.5 pixels of gold.
    fill(disc(pen, middle, middle + 1.5, middle - 1.5), 'rgba(0, 0, 0, 0.35)');
    fill(disc(pen, middle, middle, middle - 2.5), fade(pen, [0, 0, 0, width], goldLight, gold, goldDeep));
    fill(disc(pen, middle, middle, middle - 6), glow(pen, middle, middle * 0.7, middle, light, dark));
    pen.lineCap = pen.lineJoin = 'round';
    // Marks are laid out for a field of 72, so at a width of 96 they grow by 4/3 and a reach of 17
    // becomes about 23 pixels.
    at(pen, middle, middle, () => marks[name]?.(pen), 0, width / 72);
  };

/** A ring of light behind a new role. */
export const roleStage: Drawing = (pen, width, height) => {
  const x = width / 2;
  const y = 470;
  pen.fillStyle = fade(pen, [0, 0, 0, height], '#0a2224', '#1b544d', '#4f9780', '#1c4f48', '#081f20');
  pen.fillRect(0, 0, width, height);
  fill(disc(pen, x, y, 420), glow(pen, x, y, 420, 'rgba(255, 240, 190, 0.75)', 'rgba(255, 232, 170, 0.18)', 'rgba(255, 232, 170, 0)'));
  for (const [radius, line] of [
    [292, 3],
    [276, 1.5],
    [214, 1.5],
  ] as const)
    stroke(disc(pen, x, y, radius), 'rgba(251, 231, 168, 0.6)', line);
  // Steps of 15 degrees close the circle after 24 lozenges, which reach from 220 to 270 and so fit
  // between the rings of 214 and 276.
  for (let i = 0; i < 24; i++)
    at(pen, x, y, () => fill(shape(pen, [0, -270], [12, -245], [0, -220], [-12, -245]), 'rgba(251, 231, 168, 0.35)'), (i * Math.PI) / 12);
};

/** What he stands on; a picture of its own, since the background is scaled to the screen and he is not. */
export const dais: Drawing = (pen, width) => {
  // The widest step comes first because the narrower ones are painted over it. The gold ellipse 10
  // pixels lower shows as the front edge of its step.
  for (const [reach, top, colour] of [
    [250, 70, '#0d2f2d'],
    [222, 54, '#27655b'],
    [188, 40, '#5aa58d'],
  ] as const) {
    fill(disc(pen, width / 2, top + 10, reach, reach * 0.17), gold);
    fill(disc(pen, width / 2, top, reach, reach * 0.17), colour);
  }
};

/** Around what is chosen. */
export const halo: Drawing = (pen, width) => {
  const middle = width / 2;
  fill(disc(pen, middle, middle, middle), glow(pen, middle, middle, middle, goldLight, goldLight, goldLight, '#fbe7a800'));
};
