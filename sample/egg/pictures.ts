/*
 * Draws painted eggs, whole and broken, and the hammers that smash them. The eggs are offered as
 * kit parts under generated names, the hammers as a family matched by image path.
 */
import { at, box, disc, type Drawing, fade, fill, type Pen, shape, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const SIZE = [150, 186] as const;
const colours: Record<string, [light: string, dark: string]> = {
  blue: ['#9fd4ff', '#2a62b8'],
  multiclor: ['#ffc9ee', '#37a08f'],
  purple: ['#dcb4ff', '#6a35a8'],
  rend: ['#ffb09a', '#b8321f'],
  rose: ['#ffc6dc', '#c23c77'],
  yellow: ['#fff0a8', '#c98a17'],
};
/** A painted egg; a broken one has lost its upper half. */
function egg(pen: Pen, [light, dark]: [string, string], isBroken: boolean): void {
  // The jagged shape becomes a clip, so what is drawn afterwards shows only below the crack. It
  // has to be set before the first fill, and egg itself does not lift it again.
  if (isBroken) {
    shape(pen, [0, 90], [30, 112], [52, 84], [76, 110], [100, 82], [124, 108], [150, 88], [150, 186], [0, 186]);
    pen.clip();
  }
  fill(
    shape(pen, [75, 4], [128, 4, 144, 76, 144, 112], [144, 156, 114, 182, 75, 182], [36, 182, 6, 156, 6, 112], [6, 76, 22, 4, 75, 4]),
    fade(pen, [40, 0, 120, 186], light, dark),
  );
  // Strokes the outline that was just filled, so it has to come before the next shape starts a new
  // path.
  stroke(pen, '#fbe7a8', 4);
  stroke(shape(pen, [10, 104], [34, 86], [58, 104], [82, 86], [106, 104], [140, 90]), '#fbe7a8', 5);
  for (const x of [36, 75, 114]) fill(disc(pen, x, 138, 9), '#fbe7a8');
  at(pen, 52, 44, () => fill(disc(pen, 0, 0, 10, 20), 'rgba(255, 255, 255, 0.45)'), 0.5);
}
/** The one that breaks all eggs is of jade. */
const hammer =
  (name: string): Drawing =>
  (pen, w, h) =>
    at(
      pen,
      w / 2,
      h / 2,
      () => {
        // The handle comes first, because the head then covers its upper end.
        stroke(fill(box(pen, -5, -8, 10, 40, 4), '#8a5a2c'), '#3a2a1a');
        stroke(
          fill(
            box(pen, -26, -28, 52, 24, 6),
            name.endsWith('2') ? fade(pen, [0, -28, 0, -4], '#b8ffe4', '#1f8a68') : fade(pen, [0, -28, 0, -4], '#fff0a8', '#c98a17'),
          ),
          '#3a2a1a',
        );
      },
      0.6,
    );
/**
 * Matches items 25401 and 25402. The word boundary keeps longer numbers that start alike out, and
 * a name ending in 2 gets the green head.
 */
export const families: Family[] = [[/^image\/item\/2540[12]\b/, 76, 76, hammer]];
/**
 * Makes two parts for each colour: 311candanblue01 is whole and 311candanblue02 broken. The size
 * is copied because SIZE is read-only.
 */
export const parts: Record<string, KitPart> = Object.fromEntries(
  Object.entries(colours).flatMap(([name, colour]) =>
    [false, true].map((isBroken): [string, KitPart] => [
      `311candan${name}0${isBroken ? 2 : 1}`,
      { size: [...SIZE], draw: (pen) => egg(pen, colour, isBroken) },
    ]),
  ),
);
