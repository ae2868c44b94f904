import { box, disc, fade, fill, stroke, write } from './draw';
import type { KitPart } from './kit';

const seal = (text: string, colour: string, size: [number, number]): KitPart => ({
  size,
  draw: (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 2, 7), fade(pen, [0, 0, 0, h], colour, '#1c1410'));
    stroke(pen, '#fbe7a8', 2);
    write(pen, text, w / 2, h / 2, h * 0.56, '#fff3dc', '#1c1410', w * 0.86);
  },
});
const grades = ['9cainiaorumen', '8zhanduixinxiu', '7shouwangxianfeng', '6zhanchangyongshi', '5zhixuzhanjiang', '4yongyaojingy', '3yonghengdashi'];
const allGrades = [...grades, '2aoshizongshi', '1buxiuchuanshuo'];

/** What players, bosses and places of a map carry. */
export const mapMarks: Record<string, KitPart> = {
  '18dimingdi': {
    size: [168, 46],
    draw: (pen, w, h) => {
      fill(box(pen, 4, 4, w - 8, h - 8, 18), fade(pen, [0, 0, w, 0], '#2a1c12', '#7a4a24', '#2a1c12'));
      stroke(pen, '#d6a94f', 2.5);
      for (const x of [10, w - 10]) fill(disc(pen, x, h / 2, 6), '#fbe7a8');
    },
  },
  '18kunnan': seal('困难', '#b43a2e', [72, 34]),
  '211zhenying_ren': seal('人', '#3f86d0', [36, 33]),
  '211zhenying_xian': seal('仙', '#d6a94f', [36, 33]),
  '211zhenying_mo': seal('魔', '#9a5bd0', [36, 33]),
  '211jindiboss_icon01': seal('王', '#d8473c', [48, 44]),
  ...Object.fromEntries(allGrades.map((name) => [`285_${name}`, seal(name.charAt(0), '#c0761c', [57, 54])])),
};
