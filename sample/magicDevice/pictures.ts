/*
 * Gives the device items and the empty parts their pictures, both from one list of six drawings.
 * Item icons are matched by path, while empty parts are looked up by name and drawn faintly.
 */
import type { Drawing } from '../../sandbox/pictures/draw';
import { equipIcon } from '../../sandbox/pictures/equipIcons';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Blade, armour, ring, seal, pearl and tripod, by part. */
const devices: readonly Drawing[] = [
  itemLike('blade', 275),
  equipIcon('equip_4_6'),
  itemLike('ring', 300),
  itemLike('ingot', 10),
  itemLike('gem', 200),
  itemLike('gourd', 250),
];
/** Their pictures for empty parts are numbered otherwise. */
const EMPTY = [1, 4, 2, 5, 3, 6];

/**
 * The last digit picks the drawing: 13921 takes index 0 and 13926 index 5. The word boundary keeps
 * longer numbers from matching.
 */
export const families: Family[] = [[/^image\/item\/1392[1-6]\b/, 76, 76, (icon) => devices[Number(icon.at(-1)) - 1]!]];
/**
 * The second drawing, for instance, goes under the name ending in 4.
 */
export const parts: Record<string, KitPart> = Object.fromEntries(
  devices.map((draw, i): [string, KitPart] => [
    `320weijihuo${EMPTY[i]}`,
    {
      size: [76, 76],
      // The opacity is put back to 1 afterwards, or whatever the same pen draws next would be
      // faint too.
      draw: (pen, w, h) => {
        pen.globalAlpha = 0.3;
        draw(pen, w, h);
        pen.globalAlpha = 1;
      },
    },
  ]),
);
