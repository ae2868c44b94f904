import { disc, type Drawing, fade, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** By quality. */
const hues = [110, 210, 280, 35];
const FISH_EACH = 4;
const hueOf = (name: string): number => hues[Math.floor((Number.parseInt(name.slice(4), 10) - 1) / FISH_EACH)] ?? 0;
const fish =
  (hue: number): Drawing =>
  (pen, w, h) => {
    const scales = fade(pen, [0, h * 0.3, 0, h * 0.7], `hsl(${hue} 75% 68%)`, `hsl(${hue} 70% 38%)`);
    stroke(fill(shape(pen, [w * 0.08, h * 0.3], [w * 0.32, h * 0.5], [w * 0.08, h * 0.7], [w * 0.08, h * 0.3]), scales), '#10201f', w / 50);
    stroke(
      fill(shape(pen, [w * 0.24, h * 0.5], [w * 0.58, h * 0.2, w * 0.92, h * 0.5], [w * 0.58, h * 0.8, w * 0.24, h * 0.5]), scales),
      '#10201f',
      w / 50,
    );
    fill(disc(pen, w * 0.76, h * 0.45, w / 28), '#10201f');
  };
/** Bent by what hangs on its line. */
const rod =
  (hue: number): Drawing =>
  (pen, w, h) => {
    const bend = (): typeof pen => shape(pen, [w * 0.16, h * 0.88], [w * 0.4, h * 0.2, w * 0.8, h * 0.2]);
    stroke(bend(), '#10201f', w / 11);
    stroke(bend(), `hsl(${hue} 70% 60%)`, w / 18);
    stroke(shape(pen, [w * 0.16, h * 0.88], [w * 0.24, h * 0.66]), '#7a4a24', w / 9);
    stroke(shape(pen, [w * 0.8, h * 0.2], [w * 0.8, h * 0.68]), '#e8f4f0', w / 50);
    stroke(fill(disc(pen, w * 0.8, h * 0.72, w / 16), '#d8402c'), '#10201f', w / 50);
  };
const word = (text: string, color: string, width = 72): KitPart => ({
  size: [width, 32],
  draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 22, color, '#10201f'),
});

export const families: Family[] = [
  [/^image\/fish\//, 200, 200, (name) => fish(hueOf(name))],
  [/^image\/diaoyu\//, 100, 100, (name) => rod(name.includes('chuji') ? 110 : name.includes('zhongji') ? 210 : 35)],
];
export const parts: Record<string, KitPart> = {
  '275yugan_chuji': word('初级鱼竿', '#ffe9b0', 132),
  '275yugan_zhongji': word('中级鱼竿', '#ffe9b0', 132),
  '275yugan_gaoji': word('高级鱼竿', '#ffe9b0', 132),
  '275pinzhiyu_lv': word('绿品', '#06ff00'),
  '275pinzhiyu_lan': word('蓝品', '#26bfff'),
  '275pinzhiyu_zi': word('紫品', '#f332ff'),
  '275pinzhiyu_cheng': word('橙品', '#ff8400'),
};
