import { at, box, colours, disc, type Drawing, fade, fill, glow, type Pen, shape, stroke, write } from './draw';
import { column, rowIds } from '../server/tables';
import type { KitPart } from './kit';

const { gold, goldDeep, goldLight, paper, ink } = colours;
type Ground = [light: string, dark: string];
const grounds = {
  jade: ['#3f8a76', '#0f302d'],
  blue: ['#4a86b8', '#122d4a'],
  plum: ['#8a5aa8', '#2a1640'],
  red: ['#c8563e', '#4a1410'],
  amber: ['#d09a3c', '#50300c'],
} satisfies Record<string, Ground>;

/** Drawn around (0, 0) within 24 pixels. */
export type Mark = (pen: Pen) => void;
const line = (pen: Pen, ...points: Parameters<typeof shape> extends [Pen, ...infer Rest] ? Rest : never): Pen =>
  stroke(shape(pen, ...points), goldLight, 4);
export const sign =
  (text: string): Mark =>
  (pen) =>
    write(pen, text, 0, 1, text.length > 1 ? 22 : 34, fade(pen, [0, -17, 0, 17], '#fffdf0', '#ffdf8c'), 'rgba(20, 12, 6, 0.75)');

const bag: Mark = (pen) => {
  fill(shape(pen, [-10, -10], [-26, 6, -18, 20], [0, 25, 18, 20], [26, 6, 10, -10]), fade(pen, [-18, 0, 18, 0], '#f3d08a', '#a86a24'));
  stroke(shape(pen, [-12, -10], [0, -5, 12, -10]), '#c8402f', 5);
  fill(shape(pen, [-9, -13], [-14, -23, 0, -19], [14, -23, 9, -13]), '#e0b060');
};
const scroll: Mark = (pen) => {
  fill(box(pen, -14, -17, 28, 34, 2), paper);
  for (const y of [-9, -2, 5, 12]) stroke(shape(pen, [-9, y], [9, y]), ink, 2);
  for (const y of [-19, 19]) fill(box(pen, -18, y - 3, 36, 6, 3), '#b43a2e');
};
const letter: Mark = (pen) => {
  fill(box(pen, -20, -13, 40, 27, 3), paper);
  stroke(shape(pen, [-18, -11], [0, 4], [18, -11]), '#8d6a3a', 3);
  fill(disc(pen, 0, 5, 5), '#b43a2e');
};
const map: Mark = (pen) => {
  fill(shape(pen, [-20, -14], [-7, -18], [7, -13], [20, -17], [20, 14], [7, 18], [-7, 13], [-20, 17], [-20, -14]), paper);
  stroke(shape(pen, [-7, -18], [-7, 13]), '#c9ad78', 2);
  stroke(shape(pen, [7, -13], [7, 18]), '#c9ad78', 2);
  stroke(shape(pen, [-14, 8], [-4, -6, 3, 3], [9, 10, 13, -6]), '#b43a2e', 3);
};
const gift: Mark = (pen) => {
  fill(box(pen, -18, -6, 36, 25, 3), '#d8473c');
  fill(box(pen, -21, -12, 42, 9, 3), '#ee6a52');
  fill(box(pen, -4, -12, 8, 31), goldLight);
  stroke(shape(pen, [0, -12], [-18, -14, -10, -22], [-2, -24, 0, -12], [2, -24, 10, -22], [18, -14, 0, -12]), goldLight, 3);
};
export const swords: Mark = (pen) => {
  for (const turn of [-0.75, 0.75])
    at(
      pen,
      0,
      0,
      () => {
        fill(shape(pen, [-3, 12], [-3, -20], [0, -25], [3, -20], [3, 12]), '#e8f4f2');
        fill(box(pen, -8, 11, 16, 4, 2), gold);
        fill(box(pen, -2, 15, 4, 9, 1), goldDeep);
      },
      turn,
    );
};
const talk: Mark = (pen) => {
  fill(shape(pen, [-18, -6], [-18, -17, 0, -17], [18, -17, 18, -5], [18, 7, 0, 7], [-5, 7], [-13, 16], [-11, 5], [-18, 3, -18, -6]), paper);
  for (const x of [-8, 0, 8]) fill(disc(pen, x, -5, 2.6), ink);
};
const smile: Mark = (pen) => {
  fill(disc(pen, 0, 0, 18), '#ffd45c');
  for (const x of [-6, 6]) fill(disc(pen, x, -4, 2.6), ink);
  stroke(shape(pen, [-8, 4], [0, 13, 8, 4]), ink, 2.6);
};
export const paw: Mark = (pen) => {
  fill(shape(pen, [-13, 12], [-14, -2, 0, -3], [14, -2, 13, 12], [0, 20, -13, 12]), goldLight);
  for (const [x, y] of [
    [-15, -5],
    [-6, -14],
    [6, -14],
    [15, -5],
  ] as const)
    fill(disc(pen, x, y, 5, 6), goldLight);
};
const up: Mark = (pen) => {
  fill(shape(pen, [0, -20], [17, -1], [7, -1], [7, 18], [-7, 18], [-7, -1], [-17, -1]), fade(pen, [0, -20, 0, 18], '#fff6c8', '#f0a83c'));
};
const clock: Mark = (pen) => {
  fill(disc(pen, 0, 0, 18), paper);
  stroke(disc(pen, 0, 0, 18), gold, 3);
  stroke(shape(pen, [0, -11], [0, 0], [8, 5]), ink, 3);
};
const ingot: Mark = (pen) => {
  fill(shape(pen, [-23, -6], [-18, 17, 0, 17], [18, 17, 23, -6], [12, 2, 0, 2], [-12, 2, -23, -6]), fade(pen, [0, -8, 0, 17], '#fff0a8', '#d08a1c'));
  fill(disc(pen, 0, -5, 11, 9), fade(pen, [0, -14, 0, 4], '#fffbe0', '#f0b83c'));
};
const loop: Mark = (pen) => {
  for (const turn of [0, Math.PI]) at(pen, 0, 0, () => line(pen, [-15, 3], [-13, -15, 6, -13], [2, -19], [6, -13], [0, -8]), turn);
};

export const icon = (ground: keyof typeof grounds, mark: Mark): KitPart => ({
  size: [64, 64],
  draw: (pen, width) => {
    const m = width / 2;
    fill(disc(pen, m, m + 1.5, m - 1.5), 'rgba(0, 0, 0, 0.4)');
    fill(disc(pen, m, m, m - 2), fade(pen, [0, 0, 0, width], goldLight, gold, goldDeep));
    fill(disc(pen, m, m, m - 5), glow(pen, m, m * 0.75, m, ...grounds[ground]));
    pen.lineCap = pen.lineJoin = 'round';
    at(pen, m, m, () => mark(pen), 0, 0.92);
  },
});
const captioned: Record<string, [ground: keyof typeof grounds, mark: Mark, caption: string]> = {
  '01bianqiang': ['amber', up, '变强'],
  '01lingbao': ['amber', sign('宝'), '灵宝'],
  '01kaifuhuodong': ['red', gift, '开服活动'],
  '01shouhuxiafan': ['plum', sign('护'), '守护下凡'],
  '01fuli': ['red', gift, '福利'],
  '01jingcaihuodong': ['amber', sign('彩'), '精彩活动'],
  '01jierihuodong': ['red', sign('节'), '节日活动'],
  '01hefuhuodong': ['plum', sign('合'), '合服活动'],
  '01huiguihuodong': ['blue', sign('归'), '回归活动'],
  '01tianjianghaoli': ['amber', gift, '天降好礼'],
  '01huanlehuodong': ['amber', sign('乐'), '欢乐活动'],
  '01xianshihuodong': ['red', clock, '限时活动'],
  '01shenmishangdian': ['plum', sign('商'), '神秘商店'],
  '01xunbao': ['amber', sign('宝'), '寻宝'],
  '01xingyunzhuanpan': ['blue', loop, '幸运转盘'],
};
/** Activities have the first sign of their name. */
function ofActivity(icon: string): (typeof captioned)[string] {
  const id = rowIds('activitylist').find((row) => String(column('activitylist', row, 'icon')) === icon);
  if (!id) return ['red', gift, '限时好礼'];
  const name = column<string>('activitylist', id, 'name');
  const grounds = ['red', 'plum', 'blue', 'amber'] as const;
  return [grounds[id % grounds.length]!, name.includes('礼') ? gift : sign(name.charAt(0)), name];
}
/** An icon that brings its caption along; activities without one of their own are gifts. */
export const hudPicture =
  (name: string): Drawing =>
  (pen, width) => {
    const [ground, mark, caption] = captioned[name] ?? ofActivity(name);
    const { size, draw } = icon(ground, mark);
    at(pen, (width - 60) / 2, 0, () => draw(pen, ...size), 0, 60 / size[0]);
    write(pen, caption, width / 2, 70, 17, '#fff1c9', '#10201f', width - 2);
  };
/** A dark veil under text, without an edge, so that the map goes on behind it. */
const shade: KitPart = {
  size: [48, 48],
  grid: [16, 16, 16, 16],
  draw: (pen, w, h) => fill(box(pen, 0, 0, w, h, 12), 'rgba(8, 24, 24, 0.62)') && undefined,
};
const band: KitPart = { size: [48, 48], grid: [4, 4, 40, 40], draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), 'rgba(8, 24, 24, 0.9)') && undefined };
const black: KitPart = { size: [16, 16], grid: [2, 2, 12, 12], draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), '#060d0d') && undefined };
/** The word for a chat channel. */
const channel = (text: string, colour: string): KitPart => ({
  size: [50, 27],
  draw: (pen, w, h) => {
    fill(box(pen, 1, 2, w - 6, h - 5, 5), colour);
    write(pen, text, w / 2 - 2, h / 2, 16, '#fffaf0');
  },
});

/** Everything that the HUD over the map is drawn with. */
export const hudIcons: Record<string, KitPart> = {
  hud_shade: shade,
  hud_band: band,
  hud_black: black,
  hud_bag: icon('jade', bag),
  hud_daily: icon('jade', scroll),
  hud_map: icon('jade', map),
  hud_mail: icon('blue', letter),
  hud_chat: icon('blue', talk),
  hud_face: icon('jade', smile),
  hud_open: icon('jade', (pen) => line(pen, [-10, 5], [0, -6], [10, 5])),
  hud_gift: icon('red', gift),
  hud_clock: icon('amber', clock),
  hud_gold: icon('red', ingot),
  hud_paw: icon('jade', paw),
  hud_up: icon('amber', up),
  hud_team: icon('blue', sign('队')),
  ...Object.fromEntries(Array.from('榜节器童命星飞仙职鲲限首五特装专周享魔', (text) => [`hud_${text}`, icon('red', sign(text))])),
  ...Object.fromEntries(Array.from('苍跨旗盟霸修渔幻天英主荒试烤冠秒拍商', (text) => [`hud_${text}`, icon('plum', sign(text))])),
  ...Object.fromEntries(Array.from('退录赏看助', (text) => [`hud_${text}`, icon('jade', sign(text))])),
  ...Object.fromEntries(Array.from('屋义花礼缘喜邀誓镖劫召界', (text) => [`hud_${text}`, icon('blue', sign(text))])),
  '01zidongzhandou1': icon('jade', loop),
  '01zidongzhandou2': icon('amber', loop),
  '01zidongzhandou3': icon('jade', swords),
  '01zidongzhandou4': icon('red', swords),
  pindao_1: channel('仙盟', '#2f8f5b'),
  pindao_3: channel('世界', '#3f7fb8'),
  pindao_6: channel('系统', '#b8862c'),
  pindao_7: channel('跨服', '#8a5ab0'),
  pindao_8: channel('跨服', '#8a5ab0'),
};
