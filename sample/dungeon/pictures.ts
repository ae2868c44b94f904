import { itemLike } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';

const chest = (hue: number): KitPart => ({ size: [76, 76], draw: itemLike('chest', hue) });
/** Chests, closed and open, and the stars of a stage. */
export const parts: Record<string, KitPart> = {
  '96baoxiang': chest(35),
  '96baoxiang2': chest(200),
  '96xingxing1': kit.star_on!,
  '96xingxing2': kit.star_off!,
};
