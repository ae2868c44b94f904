/*
 * Draws the small pictures of the star panels in code and maps other picture names to words. Both
 * stars come from one function and differ only in their colours.
 */
import { colours, disc, fill, shape, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

const POINTS = 10;
const star = (face: string, edge: string): KitPart => ({
  size: [60, 60],
  draw: (pen, w) => {
    const points = Array.from({ length: POINTS }, (_, i): [number, number] => {
      // The corners lie 36 degrees apart, beginning straight up; even ones are tips and odd ones
      // notches.
      const turn = (i * Math.PI) / 5 - Math.PI / 2;
      const reach = i % 2 ? 12 : 27;
      // The extra 2 centres the star by eye: its top tip is at y 5 and its lowest tips are near y
      // 54 of 60.
      return [w / 2 + Math.cos(turn) * reach, w / 2 + 2 + Math.sin(turn) * reach];
    });
    shape(pen, points[0]!, ...points.slice(1)).closePath();
    stroke(fill(pen, face), edge, 3);
  },
});
export const parts: Record<string, KitPart> = {
  '333xing1': star('#ffd257', '#a35b12'),
  '333xing2': star('#66716f', '#2b3634'),
  '333diyuan': { size: [60, 60], draw: (pen, w) => void stroke(fill(disc(pen, w / 2, w / 2, 22), '#101b1c'), colours.goldLight, 3) },
};
export const words = {
  '333chongzhizhuanpan': '重置星盘',
  '333choujiang': '抽取星珠',
  '333kaishiyouxi': '开始游戏',
  chongzhizhuanpan: '重置星盘',
  choujiang: '抽取星珠',
  kaishiyouxi: '开始游戏',
};
