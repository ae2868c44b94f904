/*
 * Draws the medals of the talent skills and the two grounds for pages of talents.
 */
import { box, colours, fade, fill, stroke } from '../../sandbox/pictures/draw';
import { namedMedal } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/**
 * The pattern takes the skill icons from 8560 to 8649; the closing word boundary keeps longer
 * numbers out.
 */
export const families: Family[] = [[/^image\/skill\/8(5[6-9]|6[0-4])\d\b/, 84, 84, namedMedal('fly_talent_pskill')]];

/** The ground of a page of talents. */
const page = (from: string, to: string): KitPart => ({
  size: [184, 64],
  draw: (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 2, 10), fade(pen, [0, 0, 0, h], from, to));
    stroke(box(pen, 2, 2, w - 4, h - 4, 9), colours.goldLight, 2);
  },
});
export const parts: Record<string, KitPart> = { feishenganniu010: page('#2c6a60', '#123a36'), feishenganniu011: page('#a5622a', '#5c2c12') };
