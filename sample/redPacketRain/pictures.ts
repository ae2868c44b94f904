/*
 * Draws the red packet and the pictures of what may come out of it. The packet is painted from
 * back to front, with sizes taken from its width and height.
 */
import { box, colours, disc, type Drawing, fade, fill, stroke, write } from '../../sandbox/pictures/draw';
import { item, itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

const { gold, goldDeep, goldLight } = colours;
const packet: Drawing = (pen, w, h) => {
  stroke(fill(box(pen, 2, 2, w - 4, h - 4, w / 14), fade(pen, [0, 0, 0, h], '#e2483a', '#9c1c16')), goldDeep, w / 60);
  fill(box(pen, 2, 2, w - 4, h * 0.3, w / 14), '#c8352a');
  // At 200 by 230 the seal's centre lies at 100, 69, just on the lower edge of the flap, with a
  // radius of about 29.
  fill(disc(pen, w / 2, h * 0.3, w / 7), fade(pen, [0, h * 0.2, 0, h * 0.4], goldLight, gold, goldDeep));
  write(pen, '福', w / 2, h * 0.3, w / 6, '#8a1c14');
};
const money = (icon: string): KitPart => ({ size: [90, 90], draw: item(icon) });

export const parts: Record<string, KitPart> = {
  '103hongbao1': { size: [200, 230], draw: packet },
  '103hongbao4': money('8001'),
  '103hongbao5': money('8000'),
  '103hongbao6': money('8002'),
  '358baoxiang': { size: [90, 90], draw: itemLike('chest', 40) },
};
