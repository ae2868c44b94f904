/*
 * Draws the carnival's banners, the recharge labels and two small marks. Families match a
 * picture's path by a pattern and hand its name to a function that returns the drawing, while
 * parts are listed by their exact name. The banners take their titles from the carnival's table.
 */
import { column, rowIds } from '../../sandbox/server/tables';
import { box, type Drawing, fade, fill, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** What the carnival features. */
const names = Object.fromEntries(
  rowIds('hefu_reward_carnival').map((id) => [
    column<string>('hefu_reward_carnival', id, 'icon'),
    column<string>('hefu_reward_carnival', id, 'name'),
  ]),
);
const feature =
  (name: string): Drawing =>
  (pen, w, h) => {
    // The margin of 4 leaves room for the frame that is drawn next.
    fill(box(pen, 4, 4, w - 8, h - 8, 18), fade(pen, [0, 0, w, 0], '#7a2f4d', '#c0643c'));
    stroke(pen, '#ffd98a', 3);
    // The title is looked up by its icon; an icon that the table lacks leaves the title blank.
    write(pen, names[name] ?? '', w * 0.42, h / 2, 38, '#fff3d0', '#5a2226');
    write(pen, '奖励翻倍', w * 0.8, h / 2, 22, '#ffe27a', '#5a2226');
  };
/**
 * The amount is read from the picture's name by dropping everything but the digits: hefu_danbi30
 * gives 30. All the digits are joined, so the name must hold no others.
 */
const amount =
  (name: string): Drawing =>
  (pen, w, h) =>
    write(pen, `单笔充值${name.replace(/\D/g, '')}元`, w / 2, h / 2, 21, '#9c3f00', '#fff1cf');
export const families: Family[] = [
  [/^image\/hefuRewardCarnival\//, 380, 108, feature],
  [/^ui\/meishuzi\/hefu_danbi/, 152, 44, amount],
];

/**
 * Both marks share one size and shape, and differ in text and colour.
 */
const mark = (text: string, colour: string): KitPart => ({
  size: [42, 22],
  draw: (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 8), colour);
    write(pen, text, w / 2, h / 2, 15, '#fffaf0');
  },
});
export const parts: Record<string, KitPart> = { '187biaoqian03': mark('双倍', '#d0472f'), '353biaoqian': mark('专属', '#8a4fb0') };
