/*
 * Supplies chest pictures in two sizes, 84 and 240 wide, and one shared icon under four keys. Five
 * degrees map to three metals, so some degrees look alike.
 */
import { barIcons } from '../../sandbox/pictures/barIcons';
import { rest } from '../../sandbox/pictures/figures';
import type { KitPart } from '../../sandbox/pictures/kit';
import { chest } from '../../sandbox/pictures/objects';

/** The richer, the nobler its metal. */
const box = (size: number, metal: number): KitPart => ({
  size: [size, size * 0.9],
  // Puts the origin at the middle, near the lower edge, and scales both ways by the width to keep
  // the proportions: 240 / 84 draws the chest about 2.86 times as large.
  draw(pen, w, h) {
    pen.save();
    pen.translate(w / 2, h * 0.92);
    pen.scale(w / 84, w / 84);
    chest(`chest_${metal}`)(pen, rest);
    pen.restore();
  },
});
const degrees = { _4: 1, _3: 1, _2: 2, _1: 2, '': 3 };
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(Object.entries(degrees).map(([degree, metal]) => [`271baoxiang${degree}`, box(84, metal)])),
  ...Object.fromEntries(Object.entries(degrees).map(([degree, metal]) => [`271baoxiang1${degree}`, box(240, metal)])),
  ...Object.fromEntries([1, 2, 3, 4].map((icon) => [`290jinbilibao${icon}`, barIcons['02yuanbao']!])),
};
