/*
 * Supplies the chests and the direction signs of the exploration map. A sign's name is built from
 * its key, so `xibeifang` becomes `260xibeifang` and shows 西北方.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import { colours, write } from '../../sandbox/pictures/draw';

const POSITIONS = { xibeifang: '西北方', dongbeifang: '东北方', xinanfang: '西南方', dongnanfang: '东南方' };
const sign = (word: string): KitPart => ({
  size: [80, 32],
  draw: (pen, w, h) => write(pen, word, w / 2, h / 2, 22, colours.goldLight, colours.ink),
});
export const parts: Record<string, KitPart> = {
  '260baoxiang': { size: [84, 84], draw: itemLike('chest', 38) },
  '260baoxiang1': { size: [84, 84], draw: itemLike('chest', 200) },
  ...Object.fromEntries(Object.entries(POSITIONS).map(([name, word]) => [`260${name}`, sign(word)])),
};
