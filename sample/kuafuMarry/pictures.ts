/*
 * Draws the named parts of this feature by reusing the shared kit: text on the kit's title, its
 * stars and its plus, and a lotus as an item.
 */
import { type Drawing, write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';

const plate =
  (text: string): Drawing =>
  (pen, w, h) => {
    // The title is drawn first, since it would otherwise be painted over the text in its middle.
    kit.title!.draw(pen, w, h);
    write(pen, text, w / 2, h / 2, 26, '#ffe9b0', '#3d120c');
  };
const grade = (text: string): KitPart => ({ size: [220, 64], draw: plate(text) });

export const parts: Record<string, KitPart> = {
  '358yingqinxiaodui': grade('迎亲队伍'),
  '358putonghunli': grade('普通婚礼'),
  '358haohuahunli': grade('豪华婚礼'),
  '358yuan01': { size: [32, 32], draw: kit.star_on!.draw },
  '358yuan02': { size: [32, 32], draw: kit.star_off!.draw },
  '358xitang02': { size: [90, 90], draw: itemLike('lotus', 350) },
  '84tianjiakuang': { size: [84, 84], draw: (pen, w, h) => kit.plus!.draw(pen, w, h) },
};
