/*
 * Paints one landscape from back to front, so the order of the calls is what makes the depth: sky,
 * stars, moon, cranes, ranges with mist between them, the island, two pines and a dark veil.
 * Stars, peaks and mist take their numbers from one shared `roll`, so an extra call to it anywhere
 * shifts what the later shapes get. Peaks and mist work in the coordinates of the picture, while
 * the island and the cranes draw around their own origin and are moved into place.
 */
import { at, box, dice, disc, type Drawing, fade, fill, glow, type Pen, shape, stroke } from './draw';
import { pavilion, pine } from './scenery';

/** Behind the game's name. */
const moon = { x: 320, y: 190, radius: 146 };
/** Rows of peaks from the farthest to the nearest: where their feet are, how high they rise, their colour. */
const ranges = [
  { base: 640, rise: 230, colour: '#6fa692' },
  { base: 760, rise: 300, colour: '#4a8576' },
  { base: 890, rise: 330, colour: '#2b6157' },
  { base: 1040, rise: 300, colour: '#15403b' },
] as const;

/** What a player sees first: a moon over peaks that rise from a sea of clouds. */
export const loginScene: Drawing = (pen, width, height) => {
  const roll = dice('login');
  pen.fillStyle = fade(pen, [0, 0, 0, height], '#081c20', '#12433f', '#5d9a83', '#e6dba6', '#8fb49a', '#3f7568', '#0d2c2a');
  pen.fillRect(0, 0, width, height);
  for (let i = 0; i < 70; i++) fill(disc(pen, roll() * width, roll() * 300, 0.6 + roll() * 1.2), `rgba(255, 246, 214, ${0.2 + roll() * 0.6})`);
  drawMoon(pen);
  // Height and size come from x and not from `roll`: x 452 gives 3164 % 60 = 44, so y 444 and a
  // scale of about 0.7.
  for (const x of [452, 505, 562]) crane(pen, x, 400 + ((x * 7) % 60), 0.2 + x / 900);
  for (const { base, rise, colour } of ranges) {
    // Starting left of the picture and ending right of it lets the edges cut through peaks instead
    // of showing gaps. The step is rolled anew after each peak, from 70 up to 130. With a rise of
    // 230 over base 640 the tops lie between about 410 and 536.
    for (let x = -40; x < width + 60; x += 70 + roll() * 60) peak(pen, x, base, rise * (0.45 + roll() * 0.55), 44 + roll() * 44, colour, roll);
    // Mist follows its own range and comes before the next, so it hides the feet of the one and
    // stays behind the other.
    mist(pen, base - 20, width, roll);
  }
  island(pen, 168, 560);
  at(pen, 560, 1000, () => pine(pen, 0, 0, 2.2, 165));
  at(pen, 610, 1030, () => pine(pen, 0, 0, 1.7, 165));
  // dark under the texts, also on a tablet, where the lowest quarter is cut off
  fill(box(pen, 0, height / 2, width, height / 2), fade(pen, [0, height / 2, 0, height], '#06181800', '#06181899', '#061818b8', '#061818d8'));
};

function drawMoon(pen: Pen): void {
  const { x, y, radius } = moon;
  fill(
    disc(pen, x, y, radius * 2.6),
    glow(pen, x, y, radius * 2.6, 'rgba(255, 240, 190, 0.75)', 'rgba(255, 236, 180, 0.22)', 'rgba(255, 236, 180, 0)'),
  );
  // The light is centred 24 pixels up and left of the moon's middle, which makes the disc look
  // round. The farthest rim is about 180 from there, within the gradient's 204.
  fill(disc(pen, x, y, radius), glow(pen, x - 24, y - 24, radius * 1.4, '#fffdf0', '#fdeebd', '#eecb80'));
  for (const [dx, dy, size] of [
    [-70, 44, 22],
    [60, -72, 16],
    [54, 84, 28],
  ] as const)
    fill(disc(pen, x + dx, y + dy, size, size * 0.8), 'rgba(214, 169, 79, 0.22)');
}

/** A pillar of rock with a few trees on its top. */
function peak(pen: Pen, x: number, base: number, rise: number, half: number, colour: string, roll: () => number): void {
  const top = base - rise;
  // Between -10 and 10; it shifts the upper points only, so the feet stay at x - half and x +
  // half.
  const lean = (roll() - 0.5) * 20;
  shape(
    pen,
    [x - half, base],
    [x - half * 0.8, base - rise * 0.5, x - half * 0.66 + lean, top + 26],
    [x - half * 0.4 + lean, top - 6, x + lean, top],
    [x + half * 0.46 + lean, top + 2, x + half * 0.62 + lean, top + 34],
    [x + half * 0.86, base - rise * 0.42, x + half, base],
  ).closePath();
  // `closePath` returns nothing, so the finished outline is filled through the pen itself. The
  // colour must be a six-digit hex value, because two digits of alpha are appended to let the foot
  // dissolve.
  fill(pen, fade(pen, [0, top, 0, base], colour, colour, `${colour}cc`, `${colour}00`));
  // The three crowns sit at -0.34, 0 and 0.34 of `half`, 16, 8 and 16 pixels below the top, so the
  // middle one is the highest.
  for (let i = 0; i < 3; i++) fill(disc(pen, x + lean + (i - 1) * half * 0.34, top + 8 + Math.abs(i - 1) * 8, half * 0.24, half * 0.14), colour);
}

function mist(pen: Pen, y: number, width: number, roll: () => number): void {
  // Nine round glows are squeezed to a fifth of their height: a reach of 120 becomes a bank 240
  // wide and 48 high.
  for (let i = 0; i < 9; i++) {
    const x = roll() * width;
    const reach = 120 + roll() * 130;
    at(
      pen,
      x,
      y + roll() * 60,
      () => fill(disc(pen, 0, 0, reach), glow(pen, 0, 0, reach, 'rgba(246, 238, 208, 0.55)', 'rgba(246, 238, 208, 0)')),
      0,
      1,
      0.2,
    );
  }
}

/** A hall on a rock that floats, with a waterfall. */
function island(pen: Pen, x: number, y: number): void {
  at(pen, x, y, () => {
    shape(pen, [-108, 0], [-70, 60, -34, 66], [-10, 130, 8, 138], [20, 84, 52, 70], [92, 44, 110, 0]).closePath();
    fill(pen, fade(pen, [0, 0, 0, 140], '#3d7a69', '#1b4a43', '#0c2c2a'));
    fill(disc(pen, 0, 0, 112, 15), '#7fb58f');
    // The water starts just under the grass and falls to 190, past the rock's lowest point at 138,
    // fading out in the open air.
    fill(
      shape(pen, [64, 2], [70, 90, 66, 190], [82, 190], [84, 90, 78, 2]),
      fade(pen, [0, 0, 0, 190], 'rgba(240, 250, 246, 0.9)', 'rgba(240, 250, 246, 0)'),
    );
    pavilion(pen, -12, -8, 1.05, 168);
  });
}

function crane(pen: Pen, x: number, y: number, scale: number): void {
  at(
    pen,
    x,
    y,
    () => {
      fill(shape(pen, [-34, -16], [-12, -14, 0, 2], [14, -20, 40, -24], [22, -4, 8, 8], [-6, 12, -10, 6], [-18, -4, -34, -16]), '#fdf9ea');
      stroke(shape(pen, [6, 4], [18, 4, 28, 12]), '#fdf9ea', 3);
      fill(disc(pen, 29, 12, 2.6), '#c8402f');
    },
    -0.1,
    scale,
  );
}
