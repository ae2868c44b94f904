/*
 * Draws the pictures that particles are made of, mostly in white with varying opacity, so that a
 * tint can colour them. Most go through `centered`, which moves the origin to the middle and
 * scales half the width to 1; radii and line widths inside are therefore fractions. `soft` builds
 * the gradients and appends a last stop of opacity 0, so edges fade out. `circle` flattens the
 * finished `rune` to 0.44 of its height, and `flame` divides its own square. `particlePicture`
 * picks by name and falls back to `spark`.
 */
import { at, dice, disc, type Drawing, fill, glow, type Gradient, type Pen, shape, stroke } from './draw';

const light = (alpha: number): string => `rgba(255, 255, 255, ${alpha})`;
/** Brightest in the middle, nothing at the edge. */
const soft = (pen: Pen, radius: number, ...alphas: number[]): Gradient => glow(pen, 0, 0, radius, ...alphas.map(light), light(0));

/** From here on (0, 0) is the middle and the edge lies at 1. */
const centered =
  (drawing: (pen: Pen) => void): Drawing =>
  (pen, width) =>
    at(pen, width / 2, width / 2, () => drawing(pen), 0, width / 2);

/**
 * The first number after the pen is the radius; the others are opacities from the middle outwards.
 */
const spark = centered((pen) => fill(disc(pen, 0, 0, 1), soft(pen, 1, 1, 0.85, 0.35, 0.12)));

/** A point that flares up. */
const star = centered((pen) => {
  // A round glow squeezed to 9% of its height becomes a thin beam, and the second turn crosses it
  // with another.
  for (const turn of [0, Math.PI / 2]) at(pen, 0, 0, () => fill(disc(pen, 0, 0, 1), soft(pen, 1, 1, 0.5, 0.15)), turn, 1, 0.09);
  fill(disc(pen, 0, 0, 0.4), soft(pen, 0.4, 1, 0.5));
});
/**
 * The opacities stay at 0 for the inner part and reach 1 just before the closing 0, so the light
 * gathers close to the edge.
 */
const ring = centered((pen) => fill(disc(pen, 0, 0, 1), soft(pen, 1, 0, 0, 0, 0.06, 0.25, 1)));

/** Beams behind something precious. */
const rays = centered((pen) => {
  const roll = dice('rays');
  for (let i = 0; i < 14; i++) {
    const half = 0.05 + roll() * 0.09;
    const reach = 0.75 + roll() * 0.25;
    // The gradient's radius equals the beam's length, so the beam has faded out before its
    // straight end could show. Fourteen beams stand about 25.7 degrees apart, varied in width and
    // length by `roll`.
    at(pen, 0, 0, () => fill(shape(pen, [0, 0], [reach, -half], [reach, half]), soft(pen, reach, 0.75, 0.4, 0.15)), (i / 14) * Math.PI * 2);
  }
});

const leaf = centered((pen) => {
  fill(shape(pen, [-0.9, 0.1], [-0.4, -0.75, 0.5, -0.6, 0.95, -0.05], [0.4, 0.55, -0.4, 0.6, -0.9, 0.1]), '#ffffff');
  // A width of 0.05 is 1.6 pixels in a picture of 64, where one unit is 32 pixels.
  stroke(shape(pen, [-0.95, 0.12], [0, -0.12, 0.8, -0.05]), 'rgba(120, 90, 60, 0.55)', 0.05);
});
/** Seen from above. */
const lotus = centered((pen) => {
  // The rows go from the outside in, because the shorter and denser petals have to lie on top.
  for (const [count, reach, alpha] of [
    [8, 0.95, 0.55],
    [8, 0.68, 0.8],
    [5, 0.4, 1],
  ] as const)
    for (let i = 0; i < count; i++) {
      const petal = (): Pen =>
        fill(
          shape(pen, [0, 0], [reach * 0.35, -reach * 0.38, reach, 0], [reach * 0.35, reach * 0.38, 0, 0]),
          soft(pen, reach * 1.1, 0.5, alpha, alpha),
        );
      // Adding `reach` turns a row by that part of a petal's step: of 45 degrees, 0.95 gives about
      // 43 and 0.68 about 31, so the two outer rows do not cover each other.
      at(pen, 0, 0, petal, ((i + reach) / count) * Math.PI * 2);
    }
});

/** A circle with signs, as it lies under a role. */
const rune = centered((pen) => {
  fill(disc(pen, 0, 0, 0.95), soft(pen, 0.95, 0.05, 0.1, 0.3));
  for (const [radius, width] of [
    [0.93, 0.035],
    [0.7, 0.02],
    [0.66, 0.012],
    [0.24, 0.025],
  ] as const)
    stroke(disc(pen, 0, 0, radius), light(0.95), width);
  // `rect` returns nothing, so `?? pen` hands the pen on to `stroke`. The corners of the two
  // squares lie 0.47 × √2 ≈ 0.66 from the middle and touch the ring of that radius.
  for (const turn of [0, Math.PI / 4]) at(pen, 0, 0, () => stroke(pen.rect(-0.47, -0.47, 0.94, 0.94) ?? pen, light(0.7), 0.02), turn);
  const roll = dice('rune');
  for (let i = 0; i < 12; i++)
    at(
      pen,
      0,
      0,
      () => {
        // A sign is three random strokes. Their ends stay between 0.74 and 0.86 along the radius,
        // inside the band between the rings of 0.7 and 0.93.
        for (let line = 0; line < 3; line++)
          stroke(shape(pen, [0.74 + roll() * 0.12, -0.06 + roll() * 0.12], [0.74 + roll() * 0.12, -0.06 + roll() * 0.12]), light(0.95), 0.022);
      },
      (i / 12) * Math.PI * 2,
    );
});

/** The same, lying on the ground. */
const circle: Drawing = (pen, width, height) => at(pen, 0, width * 0.28, () => rune(pen, width, height), 0, 1, 0.44);
/** Two blades, crossed. */
const swords = centered((pen) => {
  for (const turn of [-0.75, 0.75])
    at(
      pen,
      0,
      0,
      () => {
        stroke(fill(shape(pen, [-0.11, 0.42], [-0.11, -0.75], [0, -0.98], [0.11, -0.75], [0.11, 0.42]), '#ffffff'), '#3a2a1a', 0.05);
        stroke(shape(pen, [0, 0.45], [0, 0.9]), '#b43a2e', 0.16);
        stroke(shape(pen, [-0.3, 0.45], [0.3, 0.45]), '#e3b53c', 0.14);
      },
      turn,
    );
});

/** Four tongues of fire, two rows of two; many thin layers make their edges soft. */
const flame: Drawing = (pen, width) => {
  const half = width / 2;
  const tongue = (lean: number): void => {
    // Smaller tongues are laid over larger ones, and their faint white adds up towards the core.
    // At size 1 a tongue spans from -0.9 to 0.85, at 0.5 from -0.275 to 0.425.
    for (let size = 1; size > 0.2; size -= 0.05) {
      const side = size * 0.6;
      const foot = 0.85 * size;
      const top = 0.35 - 1.25 * size;
      const right = [side, foot, side + lean * 0.3, -0.1, lean, top];
      const left = [-side + lean * 0.3, -0.1, -side, foot, 0, foot];
      fill(shape(pen, [0, foot], right, left), light(0.11));
    }
  };
  // The index gives the cell: 3 is column 1, row 1. At a width of 128 `half` is 64, so that tongue
  // is centred on (96, 96) with a unit of 32 pixels.
  [-0.28, 0.1, 0.3, -0.12].forEach((lean, i) => at(pen, ((i % 2) + 0.5) * half, (Math.floor(i / 2) + 0.5) * half, () => tongue(lean), 0, half / 2));
};

/** What particles show; they give it its colour. */
const pictures: Record<string, Drawing> = { spark, star, ring, rays, leaf, lotus, rune, circle, swords, flame };
export const particlePicture = (name: string): Drawing => pictures[name] ?? spark;
