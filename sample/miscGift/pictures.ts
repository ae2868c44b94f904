/*
 * Supplies the pictures and lettering of the gift panels: icons for the log-in buttons, eight
 * rainbow gifts that differ by hue, and words drawn in place of text images. Everything is looked
 * up by picture name, so the keys have to match the names the client asks for.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** What the great log-in gifts bring, on their button. */
const loginGifts: Record<string, ReturnType<typeof itemLike>> = {
  '01batiandenglu2': itemLike('blade', 40),
  '01batiandenglu7': itemLike('lotus', 300),
  '01batiandenglu8': itemLike('chest', 12),
};
/**
 * The pattern accepts any name with this beginning, but loginGifts must have an entry for it, as
 * the lookup has no fallback.
 */
export const families: Family[] = [[/^ui\/activityicon\/01batiandenglu/, 96, 96, (name) => loginGifts[name]!]];

/** The gifts of the rainbow, in its colours; the big one is the last. */
export const parts: Record<string, KitPart> = Object.fromEntries(
  [0, 30, 50, 120, 180, 220, 280, 330].map((hue, i) => [
    `caihonglibaoicon01${i}`,
    { size: [90, 90], draw: itemLike(i < 7 ? 'chest' : 'lotus', hue) },
  ]),
);

/**
 * The index counts from 0 and the names from 1, so the amount 60 belongs to the name ending in 01.
 */
const amounts = [60, 98, 198, 328, 648, 1588, 3288, 6488].map((rmb, i) => [`191danbichongzhi_chongzhijine0${i + 1}`, `单笔${rmb}元`]);
const days = ['一', '二', '三', '四', '五', '六', '七', '八'].map((day, i) => [`123meishuzi${i + 1}`, `第${day}天`]);
export const words: Record<string, string> = {
  ...Object.fromEntries([...amounts, ...days]),
  weidacheng: '未达成',
  juebanhongchong: '绝版红宠',
  juebanzuoqi: '绝版坐骑',
  juebanchibang: '绝版翅膀',
  chaojichengchong: '超级橙宠',
  caihong_dali: '彩虹大礼',
};
