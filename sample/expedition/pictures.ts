/*
 * Draws the pictures of the expedition by code: eight framed lands, a stamp for passed stages and
 * the shop's coin. Parts are found by exact name, families by a pattern on the image path.
 */
import { stamp } from '../../sandbox/pictures/equipMarks';
import { box, colours, fade, fill, type Pen, stroke } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { scenery } from '../../sandbox/pictures/scenery';

const SIZE = [380, 150] as const;
/** A land on the way: two stages lie in each. */
const land = (name: string): KitPart => ({
  size: [...SIZE],
  // The scenery must come first, since frame and shade lie over it. The shade is clear at the top
  // and half opaque at the bottom.
  draw: (pen: Pen, w, h) => {
    scenery(name)(pen, w, h);
    stroke(box(pen, 2, 2, w - 4, h - 4, 6), colours.goldDeep, 3);
    fill(box(pen, 2, 2, w - 4, h - 4, 6), fade(pen, [0, 0, 0, h], 'rgba(8, 24, 22, 0)', 'rgba(8, 24, 22, 0.5)'));
  },
});
/**
 * The names run from 188yuanzheng_icon01 to 188yuanzheng_icon08.
 */
const names = Array.from({ length: 8 }, (_, i) => `188yuanzheng_icon0${i + 1}`);
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(names.map((name) => [name, land(name)])),
  passed_gold: stamp('已通关', '#ffd86b', 'rgba(8, 24, 22, 0.85)'), // on pictures
};
export const families: Family[] = [[/^image\/tslx\/shop/, 110, 110, () => itemLike('coin', 45)]];
