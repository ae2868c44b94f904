import { box, colours, disc, type Drawing, fade, fill, glow, hsl, stroke, write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

const { goldDeep, goldLight, ink } = colours;
const POINTS = ['涌泉', '照海', '中注', '商曲', '神藏', '俞府', '廉泉', '承浆', '百会'];

const point =
  (light: string, dark: string): Drawing =>
  (pen, w) => {
    const r = w / 2;
    fill(disc(pen, r, r, r - 2), goldDeep);
    fill(disc(pen, r, r, r - 5), glow(pen, r * 0.8, r * 0.7, r, '#ffffff', light, dark));
  };
const line = (style: string): KitPart => ({ size: [80, 10], draw: (pen, w, h) => void fill(box(pen, 0, 2, w, h - 4, 3), style) });
const word = (text: string, colour: string): KitPart => ({ size: [52, 28], draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 22, colour, ink) });
const skill = (hue: number): KitPart => ({
  size: [70, 70],
  draw: (pen, w) => {
    fill(box(pen, 0, 0, w, w, 8), fade(pen, [0, 0, w, w], hsl(hue, 60, 45), hsl(hue, 70, 14)));
    for (let i = 0; i < 3; i++) stroke(disc(pen, w / 2, w / 2, 10 + i * 9, 6 + i * 8, i), hsl(hue + i * 20, 90, 75), 3);
  },
});

export const parts: Record<string, KitPart> = {
  '13jingluo1': line('#ffd86b'),
  '13jingluo2': line('#4a6a74'),
  '13xuedian1': { size: [48, 48], draw: point('#ffd86b', '#b06a10') },
  '13xuedian2': { size: [48, 48], draw: point('#8dff7a', '#1c7a3c') },
  '13xuedian3': { size: [48, 48], draw: point('#7d9aa3', '#25414a') },
  '220weijihuo': { size: [96, 40], draw: (pen, w, h) => write(pen, '未激活', w / 2, h / 2, 28, goldLight, ink) },
  ...Object.fromEntries(
    POINTS.flatMap((name, i) => [
      [`13xuewei${i + 1}`, word(name, '#ffe9b0')],
      [`13xuewei${i + 1}_hui`, word(name, '#93a7ab')],
    ]),
  ),
  ...Object.fromEntries(
    [0, 30, 210, 120, 160, 280, 50, 190].map((hue, i) => [`13danyao${i + 1}`, { size: [80, 80], draw: itemLike('pill', hue) } satisfies KitPart]),
  ),
  ...Object.fromEntries([350, 210, 130].map((hue, i) => [`220yuanhunjineng${i + 1}`, skill(hue)])),
};
