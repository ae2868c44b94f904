import { at, box, colours, disc, type Drawing, fade, fill, glow, hsl, stroke, write } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column, rowIds } from '../../sandbox/server/tables';

const { gold, goldLight, ink } = colours;

/** A paper talisman with the first sign of its name. */
const talisman =
  (icon: string): Drawing =>
  (pen, w) => {
    const type = rowIds('xc_fuzhou_type').find((id) => String(column('xc_fuzhou_type', id, 'icon')) === icon) ?? 1;
    const hue = 45 + 55 * type;
    fill(disc(pen, w / 2, w / 2, w / 2), glow(pen, w / 2, w / 2, w / 2, hsl(hue, 90, 75, 0.7), hsl(hue, 90, 70, 0)));
    fill(box(pen, w * 0.28, w * 0.08, w * 0.44, w * 0.84, 3), fade(pen, [0, 0, 0, w], hsl(hue, 85, 78), hsl(hue, 70, 56)));
    stroke(box(pen, w * 0.28, w * 0.08, w * 0.44, w * 0.84, 3), ink, 1.5);
    write(pen, column<string>('xc_fuzhou_type', type, 'name')[0]!, w / 2, w * 0.32, w * 0.3, '#a2231a');
    write(pen, '符', w / 2, w * 0.66, w * 0.28, '#a2231a');
  };
/** Where an expedition leads: a beast before a mountain pass. */
const pass =
  (name: string): Drawing =>
  (pen, w) => {
    const hue = 40 + 60 * Number(name.slice(-1));
    fill(box(pen, 1, 1, w - 2, w - 2, w * 0.14), gold);
    fill(box(pen, 4, 4, w - 8, w - 8, w * 0.1), fade(pen, [0, 0, 0, w], hsl(hue, 45, 70), hsl(hue, 45, 26)));
    at(pen, w / 2, w * 0.84, () => figureOf(`heti_${name}`)(pen, rest), 0, w / 130);
  };
export const families: Family[] = [
  [/^image\/item\/1421\d\b/, 76, 76, talisman],
  [/^image\/xiuchan\/chuzheng_\d/, 100, 100, pass],
];

const bead = (light: string, dark: string): KitPart => ({
  size: [44, 44],
  draw: (pen, w) => void stroke(fill(disc(pen, w / 2, w / 2, w / 2 - 3), glow(pen, w * 0.4, w * 0.35, w * 0.6, light, dark)), goldLight, 2),
});
const word = (text: string, colour: string): KitPart => ({
  size: [90, 28],
  draw: (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 2, 8), colour);
    write(pen, text, w / 2, h / 2, 18, '#fff3dc');
  },
});
export const parts: Record<string, KitPart> = {
  '357zhouyin_zhuzi01': bead('#8b9995', '#2c3836'),
  '357zhouyin_zhuzi02': bead('#ffe9a0', '#c2571a'),
  '357img_jinxingz': word('进行中', '#2f6fae'),
  '357img_kelignqu': word('可领取', '#2f8a4a'),
};
