/*
 * Makes five gem pictures that differ only in hue, and gives two texts by picture name.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

/** Jade, tourmaline, amethyst, fire stone and star stone. */
const hues = [150, 330, 275, 12, 205];
/**
 * The place in hues fixes the name: 150 becomes 280baoshi_01, 205 becomes 280baoshi_05.
 */
export const parts: Record<string, KitPart> = Object.fromEntries(
  hues.map((hue, i): [string, KitPart] => [`280baoshi_0${i + 1}`, { size: [76, 76], draw: itemLike('gem', hue) }]),
);
export const words = { zuiqiangfaxiang: '最强法相', zuiqiangfaxiang_desc: '提升法相等级领取好礼' };
