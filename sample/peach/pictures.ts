/*
 * Draws the peach tree and its fruit as kit parts. One drawing serves all peaches, coloured by a
 * pair from SKINS, and the tree is layered from back to front: trunk, branches, leaves, ground.
 */
import { at, disc, fade, fill, shape, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** From green to the peach of the immortals. */
const SKINS = [
  ['#d9efb0', '#7fae4a'],
  ['#f3eeb4', '#c3b04c'],
  ['#ffe3c2', '#eb9a6a'],
  ['#ffd9d2', '#e8607a'],
  ['#fff3b0', '#f08a2c'],
];
/**
 * Body first, then the crease and the leaves on top; the fade runs from the light colour at the
 * upper left to the dark at the lower right.
 */
const peach = ([light, dark]: string[]): KitPart => ({
  size: [84, 84],
  draw: (pen) => {
    shape(pen, [42, 78], [12, 74, 4, 44, 14, 28], [22, 14, 36, 18, 42, 24], [48, 18, 62, 14, 70, 28], [80, 44, 72, 74, 42, 78]);
    stroke(fill(pen, fade(pen, [20, 16, 64, 78], light!, dark!)), 'rgba(90, 40, 20, 0.6)', 2);
    stroke(shape(pen, [42, 24], [34, 44, 40, 64]), 'rgba(160, 50, 60, 0.4)', 3);
    // One leaf shape set twice at the stem, with side -1 and 1.
    for (const side of [-1, 1]) at(pen, 42, 20, () => fill(shape(pen, [0, 0], [10, -18, 30, -8], [14, 4, 0, 0]), '#4c9a4a'), 0, side, 1);
  },
});
const tree: KitPart = {
  size: [560, 446],
  draw: (pen) => {
    stroke(shape(pen, [280, 440], [270, 340, 290, 230]), '#6b4526', 34);
    // Each branch leaves the trunk at the same point and bends through a spot 60 below its tip:
    // for a tip at 90, that is 150.
    for (const [x, y] of [
      [80, 90],
      [480, 90],
      [80, 220],
      [480, 220],
    ] as const)
      stroke(shape(pen, [284, 320], [280, y + 60, x, y]), '#6b4526', 14);
    // Drawn after the branches and half clear, so the wood shows through and overlaps look denser.
    for (const [x, y, r] of [
      [90, 110, 86],
      [210, 80, 92],
      [350, 80, 92],
      [470, 110, 86],
      [100, 230, 84],
      [230, 220, 96],
      [340, 220, 96],
      [460, 230, 84],
    ] as const)
      fill(disc(pen, x, y, r, r * 0.8), 'rgba(70, 140, 84, 0.55)');
    fill(disc(pen, 280, 440, 200, 14), 'rgba(60, 110, 60, 0.6)');
  },
};
/**
 * Names count from 1 and the list from 0, so the first skin becomes 261pantao01.
 */
export const parts: Record<string, KitPart> = {
  peach_tree: tree,
  ...Object.fromEntries(SKINS.map((skin, i): [string, KitPart] => [`261pantao0${i + 1}`, peach(skin)])),
};
export const words = { '261meishuzi010': '青桃', '261meishuzi011': '灵桃', '261meishuzi012': '玉桃', '261meishuzi013': '蟠桃' };
