import { at, colours, type Drawing, fade, shape, stroke } from '../pictures/draw';
import type { Family } from '../pictures/ofFeatures';

const { gold, goldLight, ink } = colours;

const keyMetals: Record<string, [light: string, dark: string]> = { 6001: ['#ffffff', '#8fa3b8'], 6002: ['#f3d8ff', '#8a4fd0'] };
/** The keys of the treasure hunt: of silver, of the gods, and the golden one that opens every chest. */
const chestKey =
  (item: string): Drawing =>
  (pen, w, h) => {
    const outline = (): void => {
      shape(pen, [0, -5], [0, 27], [11, 27]);
      pen.moveTo(0, 16);
      pen.lineTo(9, 16);
      pen.moveTo(11, -17);
      pen.arc(0, -17, 11, 0, Math.PI * 2);
      pen.lineCap = pen.lineJoin = 'round';
      stroke(stroke(pen, ink, 10), fade(pen, [0, -28, 0, 28], ...(keyMetals[item] ?? [goldLight, gold])), 6);
    };
    at(pen, w / 2, h / 2, outline, -0.6);
  };

export const families: Family[] = [[/^image\/item\/600[123]\b/, 76, 76, chestKey]];
