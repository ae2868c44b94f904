/*
 * Draws the icons and small parts of the artifact panels. Item icons are picked by the digits of
 * their number, while the parts are made by two small factories, for balls and for cores, that
 * differ only in their colours. The locked ball is built from the ball factory and the lock of the
 * shared kit.
 */
import { colours, disc, fill, glow, shape, stroke } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Tripod, mirror and seal. */
const FORMS = ['gourd', 'ring', 'ingot'] as const;
/**
 * Chosen by the last digit less one, as are the FORMS: 13312 becomes a ring of hue 200, and 13321
 * a gem of hue 280.
 */
const HUES = [280, 200, 20];

export const families: Family[] = [
  [
    /^image\/item\/133[12][1-3]\b/,
    76,
    76,
    (icon) => itemLike(icon[3] === '1' ? FORMS[Number(icon.at(-1)) - 1]! : 'gem', HUES[Number(icon.at(-1)) - 1]!),
  ],
];

const ball = (light: string, dark: string): KitPart => ({
  size: [56, 56],
  draw: (pen, w) => {
    const r = w / 2;
    // The gold disc is 3 wider in radius than the one laid over it, which leaves a rim.
    fill(disc(pen, r, r, r - 1), colours.goldDeep);
    fill(disc(pen, r, r, r - 4), glow(pen, r * 0.8, r * 0.7, r, '#ffffff', light, dark));
  },
});
/** A part of a core, filled or not. */
const core = (light: string, dark: string): KitPart => ({
  size: [50, 50],
  draw: (pen, w) => {
    const r = w / 2;
    fill(shape(pen, [r, 3], [w - 6, r], [r, w - 3], [6, r], [r, 3]), glow(pen, r, r, r, light, dark));
    stroke(shape(pen, [r, 3], [w - 6, r], [r, w - 3], [6, r], [r, 3]), colours.gold, 2);
  },
});
const locked: KitPart = {
  size: [56, 56],
  draw: (pen, w) => {
    ball('#7d8a8f', '#2c3a40').draw(pen, w, w);
    // Moving and scaling come after the ball, since they affect whatever is drawn next with this
    // pen.
    pen.translate(15, 12);
    pen.scale(0.75, 0.75);
    kit.lock!.draw(pen, 34, 40);
  },
};
/**
 * At a size of 72 the radius is 33, so the line of width 5 reaches 35.5 and is not cut off at 36.
 */
const chosen: KitPart = { size: [72, 72], draw: (pen, w) => void stroke(disc(pen, w / 2, w / 2, w / 2 - 3), colours.goldLight, 5) };

export const parts: Record<string, KitPart> = {
  '332lvsezhuzi': ball('#8dff7a', '#1c7a3c'),
  '332lansezhuzi': ball('#8fd4ff', '#1f5fae'),
  '332zisezhuzi': ball('#e3a6ff', '#7a2ab0'),
  '332suo': locked,
  '332lingzhuxuanzhong': chosen,
  '332shenghetupotubiao': core('#fff6c8', '#d0701c'),
  '332shenghetupotubiao1': core('#6d7a80', '#263238'),
};
