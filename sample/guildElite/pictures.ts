/*
 * Draws the lettered seals and portrait cards of the guild elite panels. seal turns a text and a
 * colour into a drawing, which families uses for pictures matched by path and parts for pictures
 * with fixed names and sizes.
 */
import { box, type Drawing, fade, fill, stroke, write } from '../../sandbox/pictures/draw';
import { portrait } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/**
 * The keys must cover the four endings that the pattern in families lets through, as the lookup
 * there has no fallback.
 */
const posts: Readonly<Record<string, readonly [text: string, colour: string]>> = {
  '305xianfeng': ['先锋', '#b43a2e'],
  '305junshi': ['军师', '#3f7fb8'],
  '305dajiang': ['大将', '#c0761c'],
  '305tibu': ['替补', '#3f9a5a'],
};
const seal =
  (text: string, colour: string): Drawing =>
  (pen, w, h) => {
    // Measurements follow the given width and height, so one seal fits several shapes: the h *
    // 0.56 used for the text is 24.64 at height 44 and 28 at height 50.
    stroke(fill(box(pen, 1, 1, w - 2, h - 2, 6), fade(pen, [0, 0, 0, h], colour, '#1c1410')), '#fbe7a8', 2);
    write(pen, text, w / 2, h / 2, h * 0.56, '#fff3dc', '#1c1410', w * 0.86);
  };
const result = (text: string, colour: string): KitPart => ({ size: [44, 44], draw: seal(text, colour) });

export const families: Family[] = [
  [/^ui\/meishuzi\/305(xianfeng|junshi|dajiang|tibu)/, 78, 34, (name) => seal(...posts[name]!)],
  [/^ui\/bg\/kapian\d/, 230, 360, (name) => portrait(name.at(-1)!)],
];
export const parts: Record<string, KitPart> = {
  '148sheng': result('胜', '#b43a2e'),
  '148bai': result('败', '#5a6a66'),
  '305shengli': result('胜', '#b43a2e'),
  elite_enrolled: { size: [110, 50], draw: seal('已报名', '#3f9a5a') },
  elite_cheered: { size: [110, 50], draw: seal('已助威', '#3f9a5a') },
  '305shibai': result('败', '#5a6a66'),
};
