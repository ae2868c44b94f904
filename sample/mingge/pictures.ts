/*
 * Draws the pictures of the mingge: round stones for item icons, matched by image path, and small
 * parts for the panels. An icon goes through families, which looks up a name in two tables and
 * hands its first sign to medal. The level badges and the red mark come from parts, keyed by
 * picture name; both states of a level share one drawing.
 */
import { disc, fade, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import { medal } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column } from '../../sandbox/server/tables';

const nameOf = (id: string): string => column<string>('mingge', id, 'name') ?? column<string>('mingge_golden', id, 'name') ?? '命';
/** Each is a round stone with the first sign of its name. */
export const families: Family[] = [[/^image\/item\/140[0-3]\d\b/, 76, 76, (icon) => medal(icon, nameOf(icon)[0])]];

type Point = [x: number, y: number];
const STARS = [1, 2, 3, 4, 5];
const HUES = ['#9be08a', '#7fc8ff', '#d79bff', '#ffb765', '#ff7a68'];
/** Five points around the middle. */
const points = (m: number, size: number): Point[] =>
  Array.from({ length: 11 }, (_, i) => {
    // Odd corners lie at 0.45 of the size, so for 30 the outline swings between 30 and 13.5. The
    // eleventh point falls on the first and closes it.
    const far = i % 2 ? size * 0.45 : size;
    const turn = (i * Math.PI) / 5 - Math.PI / 2;
    return [m + Math.cos(turn) * far, m + Math.sin(turn) * far];
  });
const star = (n: number): KitPart => ({
  size: [70, 70],
  draw: (pen, w) => {
    const [top, ...others] = points(w / 2, 30);
    stroke(fill(shape(pen, top!, ...others), fade(pen, [0, 8, 0, w], '#ffffff', HUES[n - 1]!)), '#4a3010', 2);
    write(pen, String(n), w / 2, w / 2 + 2, 22, '#5a2f08');
  },
});
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(STARS.flatMap((n) => ['01', '02'].map((state) => [`182_mingge_dengji${n}_${state}`, star(n)]))),
  mingge_required: {
    size: [36, 26],
    draw: (pen, w, h) => {
      fill(disc(pen, w / 2, h / 2, w / 2 - 1, h / 2 - 1), '#b4281e');
      write(pen, '必', w / 2, h / 2 + 1, 17, '#fff4d0');
    },
  },
};
