/*
 * Draws the round icons, buttons and veils of the HUD with a pen. An icon is a symbol on a
 * coloured stone, drawn in fixed units and scaled to the width asked for; a captioned one adds its
 * words beneath. Parts with a fixed name are gathered in one record. A picture asked for by file
 * name is first sought in a hand-made list, then in the activity table, whose row gives the
 * caption, the ground and, through words in its name, the symbol. That search happens when the
 * picture is asked for, not when it is drawn.
 */
import { column, rowIds } from '../server/tables';
import { at, box, colours, disc, type Drawing, fade, fill, glow, type Pen, stroke, write } from './draw';
import type { KitPart } from './kit';
import { type Mark, symbol, type SymbolName } from './symbols';

const { gold, goldDeep, goldLight } = colours;
const grounds = {
  jade: ['#3f8a76', '#0f302d'],
  blue: ['#4a86b8', '#122d4a'],
  plum: ['#8a5aa8', '#2a1640'],
  red: ['#c8563e', '#4a1410'],
  amber: ['#d09a3c', '#50300c'],
} satisfies Record<string, [light: string, dark: string]>;
/**
 * Follows the keys of `grounds`, so a new colour pair there also needs a list in `symbolsOn`,
 * which the type check demands, and a place in the array behind `roundIcons`, which it does not.
 */
export type Ground = keyof typeof grounds;

/** Icons are seen at some 60 units, on screens with more pixels than that. */
const SHARP = 1.5;

/** A mark on a round stone in a gold rim, `size` pixels across. */
function medallion(pen: Pen, size: number, ground: Ground, mark: Mark): void {
  const paint = (): void => {
    fill(disc(pen, 0, 1.5, 30.5), 'rgba(0, 0, 0, 0.4)');
    fill(disc(pen, 0, 0, 30), fade(pen, [0, -32, 0, 32], goldLight, gold, goldDeep));
    fill(disc(pen, 0, 0, 27), glow(pen, 0, -8, 32, ...grounds[ground]));
    // Shrinks the mark to nine tenths: what reaches 30 units from the middle ends at 27, the edge
    // of the stone, and leaves the rim free.
    at(pen, 0, 0, () => mark(pen), 0, 0.9);
  };
  at(pen, size / 2, size / 2, paint, 0, size / 64);
}
export const icon = (ground: Ground, mark: Mark | SymbolName, size = 64): KitPart => ({
  size: [size * SHARP, size * SHARP],
  draw: (pen, width) => medallion(pen, width, ground, typeof mark === 'string' ? symbol(mark) : mark),
});

type Captioned = [ground: Ground, mark: SymbolName, caption: string];
/** An icon that brings its caption along, like a button of the HUD: 72 by 84 units, of which the icon takes `size`. */
const captioned =
  ([ground, mark, caption]: Captioned, size = 60): Drawing =>
  (pen, width) => {
    const paint = (): void => {
      at(pen, 36 - size / 2, 0, () => medallion(pen, size, ground, symbol(mark)));
      // Letters fill the space left under the icon, unless the caption would then be wider than 70
      // of the 72 units. At size 60 four signs get min(17.28, 17.5) = 17.28, five get 14.
      const letters = Math.min((84 - size) * 0.72, 70 / caption.length);
      const y = (size + 81) / 2;
      // Twelve dark copies on a circle of 1.3 units make the outline. They step by half a radian,
      // so the last stands at 5.5 of 6.28 and the ring is nearly closed. The light letters have to
      // come after them.
      for (let i = 0; i < 12; i++) write(pen, caption, 36 + 1.3 * Math.cos(i / 2), y + 1.3 * Math.sin(i / 2), letters, '#10201f', '#10201f');
      // Two copies 0.6 units apart make the strokes bolder.
      for (const dx of [-0.3, 0.3]) write(pen, caption, 36 + dx, y, letters, '#fff1c9');
    };
    at(pen, 0, 0, paint, 0, width / 72);
  };
export const captionedPart = (look: Captioned, size?: number): KitPart => ({ size: [144, 168], draw: captioned(look, size) });

const named: Record<string, Captioned> = {
  '01beibao': ['jade', 'bag', '背包'],
  '01bianqiang': ['red', 'up', '变强'],
  '01lingbao': ['plum', 'gourd', '灵宝'],
  '01kaifuhuodong': ['red', 'flag', '开服活动'],
  '01shouhuxiafan': ['plum', 'fan', '守护下凡'],
  '01fuli': ['amber', 'gift', '福利'],
  '01jingcaihuodong': ['red', 'star', '精彩活动'],
  '01jierihuodong': ['blue', 'lantern', '节日活动'],
  '01hefuhuodong': ['plum', 'toast', '合服活动'],
  '01huiguihuodong': ['blue', 'boat', '回归活动'],
  '01tianjianghaoli': ['blue', 'cloud', '天降好礼'],
  '01huanlehuodong': ['red', 'smile', '欢乐活动'],
  '01xianshihuodong': ['red', 'clock', '限时活动'],
  '01shenmishangdian': ['plum', 'shop', '神秘商店'],
  '01xiantongzhaoling': ['amber', 'child', '仙童召灵'],
  '01xunbao': ['jade', 'chest', '寻宝'],
  '01xinshouxunbao': ['amber', 'chest', '新手寻宝'],
  '01digongtanbao': ['jade', 'gem', '地宫探宝'],
  '01zujixunbao': ['amber', 'paw', '足迹寻宝'],
  '01xingyunzhuanpan': ['blue', 'wheel', '幸运转盘'],
};
/** What an activity's name speaks of; the first that fits. */
// oxfmt-ignore
const topics: [words: RegExp, mark: SymbolName][] = [
  [/榜/, 'podium'], [/蛋/, 'egg'], [/红包/, 'packet'], [/签到|任务|目标/, 'calendar'], [/商店/, 'shop'], [/基金|返利|消费|招财/, 'coins'],
  [/充/, 'ingot'], [/特[惠购]|元/, 'tag'], [/[宠兽]/, 'paw'], [/童/, 'child'], [/戒/, 'ring'], [/星/, 'star'], [/飞升|凤凰/, 'wings'],
  [/书|图/, 'book'], [/器/, 'sword'], [/装/, 'helmet'], [/[女仙]/, 'fan'], [/运|奖/, 'wheel'], [/宝|探索/, 'chest'], [/幻境|次元/, 'portal'],
  [/坐骑/, 'paw'], [/羽翼/, 'wings'], [/法阵/, 'portal'], [/神兵/, 'sword'], [/精灵/, 'cloud'], [/通灵/, 'eye'], [/守护/, 'shield'], [/命/, 'yinYang'],
  [/环/, 'ring'], [/法相/, 'mask'], [/炼妖/, 'gourd'], [/鲲|钓鱼/, 'fish'], [/情缘/, 'heart'], [/树|桃/, 'flower'], [/进阶|暴击|冲刺|加持|成长/, 'up'], [/首领/, 'boss'],
  [/挑战|难/, 'swords'], [/登录/, 'calendar'], [/探险|寻猎/, 'compass'], [/烟花/, 'fire'], [/祈福|节日|国庆/, 'lantern'], [/折扣|特价/, 'tag'],
  [/狂欢|欢乐|嘉年华/, 'smile'], [/双倍|兑换/, 'loop'], [/投资/, 'coins'], [/限时/, 'clock'],
];
/**
 * The first row whose icon, as text, equals the file name gives the caption, and its id picks the
 * ground by remainder, so id 6 is blue. Without such a row a general gift is shown. Topics are
 * tried from the top: '充值返利' becomes coins through 返利, though 充 further down would give an ingot.
 */
function ofActivity(file: string): Captioned {
  const id = rowIds('activitylist').find((row) => String(column('activitylist', row, 'icon')) === file);
  if (!id) return ['amber', 'gift', '限时好礼'];
  const name = column<string>('activitylist', id, 'name');
  const ground = (['red', 'plum', 'blue', 'jade'] as const)[id % 4]!;
  return [ground, topics.find(([words]) => words.test(name))?.[1] ?? 'gift', name];
}
export const hudPicture = (name: string): Drawing => captioned(named[name] ?? ofActivity(name));

/** A dark veil under text, without an edge, so that the map goes on behind it. */
const shade: KitPart = {
  size: [48, 48],
  grid: [16, 16, 16, 16],
  // `fill` hands back the pen; `&& undefined` drops it, so that the drawing returns nothing. The
  // corners of radius 12 lie inside the 16 units that the grid keeps unstretched.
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

/** A veil with a gold edge, for what can be tapped. */
const plate: KitPart = {
  size: [48, 48],
  grid: [16, 16, 16, 16],
  draw: (pen, w, h) => {
    // The `stroke` below runs along the path made here, so no other shape may come between. The
    // inset of 1 keeps the outer half of its 1.5 line inside the picture.
    fill(box(pen, 1, 1, w - 2, h - 2, 12), 'rgba(8, 24, 24, 0.72)');
    stroke(pen, 'rgba(214, 169, 79, 0.6)', 1.5);
  },
};

/** The round icons by their ground; each is the part "hud_" and its symbol. */
// oxfmt-ignore
const symbolsOn: Record<Ground, SymbolName[]> = {
  jade: ['bag', 'map', 'paw', 'gear', 'shield', 'book', 'lotus', 'gourd', 'door', 'eye', 'cart', 'chest', 'roast', 'unfold', 'more'],
  blue: ['friends', 'team', 'flag', 'house', 'flower', 'heart', 'ring', 'loveLetter', 'toast', 'horn', 'fish', 'share', 'phone', 'download', 'lantern', 'bell', 'wings', 'medal', 'war'],
  plum: ['boss', 'peak', 'helmet', 'swords', 'sword', 'pagoda', 'portal', 'crown', 'cup', 'fire', 'mask', 'shop', 'gavel', 'podium', 'compass', 'seal', 'yinYang', 'fan', 'robe', 'star', 'cloud'],
  red: ['coins', 'gem', 'tag', 'bolt', 'calendar', 'clock', 'child', 'up'],
  amber: ['gift', 'packet'],
};
/**
 * Symbol names become keys here, so a name listed under two grounds would keep just the later one.
 */
const roundIcons = (['jade', 'blue', 'plum', 'red', 'amber'] as const).flatMap((ground) =>
  symbolsOn[ground].map((name) => [`hud_${name}`, icon(ground, name)]),
);

/** Everything that the HUD over the map is drawn with. */
export const hudIcons: Record<string, KitPart> = {
  hud_shade: shade,
  hud_plate: plate,
  hud_band: band,
  hud_black: black,
  hud_disc: icon('jade', () => {}),
  ...Object.fromEntries(roundIcons),
  hud_daily: icon('jade', 'scroll'),
  hud_mail: icon('blue', 'letter'),
  hud_chat: icon('blue', 'talk'),
  hud_face: icon('jade', 'smile'),
  hud_gold: icon('red', 'ingot'),
  '01zidongzhandou1': captionedPart(['jade', 'loop', '自动']),
  '01zidongzhandou2': captionedPart(['red', 'loop', '自动中']),
  '01zidongzhandou3': captionedPart(['jade', 'swords', '巡逻中'], 66),
  '01zidongzhandou4': captionedPart(['red', 'swords', '挑战首领'], 66),
  pindao_1: channel('仙盟', '#2f8f5b'),
  pindao_3: channel('世界', '#3f7fb8'),
  pindao_6: channel('系统', '#b8862c'),
  pindao_7: channel('跨服', '#8a5ab0'),
  pindao_8: channel('跨服', '#8a5ab0'),
};
