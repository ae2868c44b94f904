/*
 * Makes the small badges of a map as kit parts, which pair a size with a drawing for that size.
 * Three factories do the work: `seal` for a word on a plate, `dot` and `pin` for positions. The
 * table ties them to image names, and the team grades are expanded into it under two keys each,
 * such as `285_9cainiaorumen` and `285_9cainiaorumen1`. `partnerRank` borrows just the drawing of
 * a seal, for pictures that are asked for by number.
 */
import { box, disc, fade, fill, shape, stroke, write } from './draw';
import type { KitPart } from './kit';

const seal = (text: string, colour: string, size: [number, number]): KitPart => ({
  size,
  draw: (pen, w, h) => {
    // The plate keeps 1 pixel free on all sides; the border of width 2 then runs along the same
    // outline and reaches exactly to the edge.
    fill(box(pen, 1, 1, w - 2, h - 2, 7), fade(pen, [0, 0, 0, h], colour, '#1c1410'));
    stroke(pen, '#fbe7a8', 2);
    write(pen, text, w / 2, h / 2, h * 0.56, '#fff3dc', '#1c1410', w * 0.86);
  },
});
/** Somebody of a camp on a small map, and the role itself. */
const dot = (colour: string): KitPart => ({ size: [12, 12], draw: (pen, w, h) => fill(disc(pen, w / 2, h / 2, w / 2 - 1), colour) && undefined });
const pin = (colour: string): KitPart => ({
  size: [20, 27],
  draw: (pen) => {
    // `fill` hands the pen back with its outline, so the border follows the same drop. Its tip is
    // at (10, 26), the bottom middle of the part.
    stroke(fill(shape(pen, [10, 26], [1, 14, 1, 9], [1, 1, 10, 1], [19, 1, 19, 9], [19, 14, 10, 26]), colour), '#fffbe0', 2);
    fill(disc(pen, 10, 10, 4), '#fffbe0');
  },
});
/** Of the strongest teams, from the lowest on. */
const grades = {
  '9cainiaorumen': '菜鸟',
  '8zhanduixinxiu': '新秀',
  '7shouwangxianfeng': '先锋',
  '6zhanchangyongshi': '勇士',
  '5zhixuzhanjiang': '战将',
  '4yongyaojingy': '精英',
  '3yonghengdashi': '大师',
  '2aoshizongshi': '宗师',
  '1buxiuchuanshuo': '传说',
};

/**
 * Numbers past the fifth start over: 5 gives index 4, and 6 gives 5 % 5 = 0, the first again. A
 * zero or a name that is no number finds no entry and falls back to the first as well.
 */
const ranks = ['散仙', '地仙', '天仙', '真仙', '金仙'];
/** Over a partner, by its number from 1. */
export const partnerRank = (name: string): KitPart['draw'] => seal(ranks[(Number(name) - 1) % ranks.length] ?? ranks[0]!, '#3f7fb8', [56, 24]).draw;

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
  '146jiandan': seal('简单', '#3f9a5a', [72, 32]),
  '146putong': seal('普通', '#3f7fb8', [72, 32]),
  '146kunnan': seal('困难', '#8a5ab0', [72, 32]),
  '146diyu': seal('地狱', '#b43a2e', [72, 32]),
  '158ren3': dot('#4a9af0'),
  '158xian3': dot('#f0c040'),
  '158mo3': dot('#b060e8'),
  '158wodeweizhi': pin('#b060e8'),
  '158wodeweizhi2': pin('#4a9af0'),
  '158wodeweizhi3': pin('#f0c040'),
  ...Object.fromEntries(
    Object.entries(grades).flatMap(([name, word]) => [name, `${name}1`].map((key) => [`285_${key}`, seal(word, '#c0761c', [57, 54])])),
  ),
};
