import { box, fill } from '../../sandbox/pictures/draw';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import { column, number, rowIds } from '../../sandbox/server/tables';

const stripe: KitPart = {
  size: [60, 60],
  grid: [20, 20, 20, 20],
  // The && undefined drops what fill hands back, so that draw returns nothing.
  draw: (pen, w, h) => fill(box(pen, 0, 0, w, h, 6), 'rgba(214, 169, 79, 0.28)') && undefined,
};
export const parts: Record<string, KitPart> = { '134neirongdi': stripe, '60anniu050': kit.tab_off!, '60anniu051': kit.tab_on! };

const worth = rowIds('other_accurechargerebate').map((id) => [
  column<string>('other_accurechargerebate', id, 'price_img'),
  `价值${number('other_accurechargerebate', id, 'worth')}元宝`,
]);
/**
 * For i = 1 this gives shouchongdi2tian with the second day's caption, and jiazhi1776yuanbao with
 * 1776.
 */
const banners = ['一', '二', '三'].flatMap((day, i) => [
  [`shouchongdi${i + 1}tian`, `首充第${day}天`],
  [`jiazhi${(i + 1) * 888}yuanbao`, `价值${(i + 1) * 888}元宝`],
]);
const tiers = rowIds('kaifu_firstrecharge').map((id) => [
  column<string>('kaifu_firstrecharge', id, 'desc_img'),
  `充${number('kaifu_firstrecharge', id, 'money')}元送`,
]);
/**
 * Where two lists share a name, the later one wins.
 */
export const words: Record<string, string> = { shouchonghaoli: '首充好礼', ...Object.fromEntries([...worth, ...banners, ...tiers]) };
