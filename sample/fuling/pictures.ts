import { box, colours, disc, fade, fill, type Pen, shape, stroke } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

const SIDE = 76;
const HUES = [0, 45, 110, 190, 240, 300];
/** The six parts that take spirits. */
const pieces = HUES.map((hue, i): [string, KitPart] => [`278fulingsuipian${i + 1}`, { size: [SIDE, SIDE], draw: itemLike('gem', hue) }]);

const { gold, goldLight, goldDeep, jadeLight, jade } = colours;
/** `turn`: pixels by which the shackle stands aside. */
const padlock = (turn: number, top: string, bottom: string): KitPart => ({
  size: [34, 40],
  draw: (pen: Pen, w, h) => {
    stroke(shape(pen, [9 + turn, 20], [9 + turn, 2, 25 + turn, 2, 25 + turn, 20]), gold, 4);
    fill(box(pen, 3, 17, w - 6, h - 20, 5), fade(pen, [0, 17, 0, h], top, bottom));
    fill(disc(pen, w / 2, 26, 4), '#2a1a0c');
  },
});
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(pieces),
  '88suo1': padlock(0, goldLight, goldDeep),
  '88suo2': padlock(7, jadeLight, jade),
};
