import { rest } from '../../sandbox/pictures/figures';
import { hudPicture } from '../../sandbox/pictures/hudIcons';
import type { KitPart } from '../../sandbox/pictures/kit';
import { chest } from '../../sandbox/pictures/objects';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const box = (isOpen: boolean): KitPart => ({
  size: [120, 108],
  draw(pen, w, h) {
    pen.translate(w / 2, h * 0.92);
    pen.scale(w / 84, w / 84);
    if (isOpen) pen.globalAlpha = 0.35;
    chest('chest_3')(pen, rest);
  },
});
/** An opened one is empty. */
export const parts: Record<string, KitPart> = { lucky_box: box(false), lucky_box_open: box(true) };
/** While the boxes are announced, and when they can be opened. */
export const families: Family[] = [[/^image\/kaifuActivity\/33600[01]\b/, 144, 168, () => hudPicture('1175')]];
