/*
 * Draws the pictures of the fishing activity: the lake behind it, the fish, the rods and the small
 * captions. families matches a picture's name against a pattern and makes a drawing of the given
 * size, with fish and rods coloured by what their name says. parts holds the captions under fixed
 * names. The drawings measure in shares of width and height, so most of them scale with the size
 * they are given.
 */
import { disc, type Drawing, fade, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** By quality. */
const hues = [110, 210, 280, 35];
const FISH_EACH = 4;
/**
 * Skips four characters and reads the number after them, counted from 1 with four fish to a
 * quality: 6 gives floor(5 / 4) = 1, hue 210. A name without a number, or a number above 16, falls
 * back to hue 0.
 */
const hueOf = (name: string): number => hues[Math.floor((Number.parseInt(name.slice(4), 10) - 1) / FISH_EACH)] ?? 0;
const fish =
  (hue: number): Drawing =>
  (pen, w, h) => {
    const scales = fade(pen, [0, h * 0.3, 0, h * 0.7], `hsl(${hue} 75% 68%)`, `hsl(${hue} 70% 38%)`);
    // The tail comes first, for the body starts at 0.24 and covers its tip at 0.32. Both share one
    // gradient and look like one piece.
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
    // Traces the path anew for each stroke. The dark one is wider, w / 11 against w / 18, and so
    // remains as an outline of nearly 2 pixels on each side at a width of 100.
    const bend = (): typeof pen => shape(pen, [w * 0.16, h * 0.88], [w * 0.4, h * 0.2, w * 0.8, h * 0.2]);
    stroke(bend(), '#10201f', w / 11);
    stroke(bend(), `hsl(${hue} 70% 60%)`, w / 18);
    stroke(shape(pen, [w * 0.16, h * 0.88], [w * 0.24, h * 0.66]), '#7a4a24', w / 9);
    // The line hangs from the rod's tip at (0.8, 0.2) down to the float.
    stroke(shape(pen, [w * 0.8, h * 0.2], [w * 0.8, h * 0.68]), '#e8f4f0', w / 50);
    stroke(fill(disc(pen, w * 0.8, h * 0.72, w / 16), '#d8402c'), '#10201f', w / 50);
  };
/** A lake between hills, with reeds, and an angler in his boat. */
const lake: Drawing = (pen, w, h) => {
  // The height of the waterline; sky and hills end here and the water begins.
  const shore = h * 0.46;
  pen.fillStyle = fade(pen, [0, 0, 0, shore], '#2c5d7c', '#8fc3c4', '#f3dcae');
  pen.fillRect(0, 0, w, shore);
  fill(disc(pen, w * 0.7, shore * 0.62, h / 16), '#fff3d2');
  // Painted from back to front, each hill over the one before; reach is half its width and also
  // sets how high it rises.
  for (const [x, reach, colour] of [
    [0.18, 0.34, '#5d9491'],
    [0.86, 0.4, '#4a807f'],
    [0.52, 0.3, '#3c6f70'],
  ] as const)
    fill(shape(pen, [w * (x - reach), shore], [w * x, -h * 0.02 + h * reach * 0.3, w * (x + reach), shore]), colour);
  pen.fillStyle = fade(pen, [0, shore, 0, h], '#9fd0c8', '#2f7f8c', '#12495c');
  pen.fillRect(0, shore, w, h - shore);
  for (let i = 0; i < 14; i++) {
    // Dividing by 15 keeps the 14 ripples off both the shore and the lower edge.
    const y = shore + (h - shore) * ((i + 1) / 15);
    // Steps of 0.37 wrapped at 0.8 run 0, 0.37, 0.74, 0.31 and so on: scattered, but the same at
    // every drawing. A ripple is 0.12 wide, so it ends before the right edge.
    const x = w * ((i * 0.37) % 0.8);
    stroke(shape(pen, [x, y], [x + w * 0.06, y - 3, x + w * 0.12, y]), 'rgba(235, 255, 250, 0.35)', 2);
  }
  for (let i = 0; i < 16; i++) {
    // Eight reeds stand at the left, from 0.015 to 0.12 of the width, and eight mirror them at the
    // right, from 0.985 to 0.88.
    const x = i < 8 ? w * 0.015 * (i + 1) : w * (1 - 0.015 * (i - 7));
    // The remainder runs from 0 to 6, so heights vary between 0.2 and 0.32 of the picture.
    const tall = h * (0.2 + ((i * 5) % 7) / 50);
    stroke(shape(pen, [x, h], [x, h - tall * 0.6, x + (i % 2 ? 9 : -9), h - tall]), i % 3 ? '#2d6b3f' : '#5b8f3c', 5);
  }
  // The last point repeats the first so that the outline closes when stroked.
  const boat = shape(
    pen,
    [w * 0.1, h * 0.56],
    [w * 0.2, h * 0.62, w * 0.34, h * 0.55],
    [w * 0.3, h * 0.66],
    [w * 0.14, h * 0.66],
    [w * 0.1, h * 0.56],
  );
  stroke(fill(boat, fade(pen, [0, h * 0.55, 0, h * 0.66], '#b07a3c', '#5a3418')), '#2a1a10', 2);
  const robe = shape(
    pen,
    [w * 0.19, h * 0.59],
    [w * 0.19, h * 0.47, w * 0.215, h * 0.46],
    [w * 0.25, h * 0.47, w * 0.25, h * 0.59],
    [w * 0.19, h * 0.59],
  );
  stroke(fill(robe, '#3f6f5a'), '#10201f', 2);
  stroke(fill(disc(pen, w * 0.218, h * 0.44, h / 38), '#f2cfa5'), '#10201f', 2);
  stroke(fill(shape(pen, [w * 0.175, h * 0.435], [w * 0.218, h * 0.37], [w * 0.261, h * 0.435], [w * 0.175, h * 0.435]), '#d8b45c'), '#6a4a1c', 2);
  stroke(shape(pen, [w * 0.235, h * 0.53], [w * 0.3, h * 0.36, w * 0.4, h * 0.38]), '#5a3418', 4);
  // Starts where the angler's rod ends, at (0.4, 0.38), and the float below sits on its lower end.
  stroke(shape(pen, [w * 0.4, h * 0.38], [w * 0.4, h * 0.66]), 'rgba(255, 255, 255, 0.75)', 1.5);
  stroke(fill(disc(pen, w * 0.4, h * 0.66, 5), '#d8402c'), '#10201f', 1.5);
};
/**
 * The default width fits two characters at size 22; the four-character rod names ask for 132.
 */
const word = (text: string, color: string, width = 72): KitPart => ({
  size: [width, 32],
  draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 22, color, '#10201f'),
});

/**
 * A rod whose name holds neither chuji nor zhongji gets hue 35, the colour of the best.
 */
export const families: Family[] = [
  [/^ui\/bg\/fishing_lake/, 584, 430, () => lake],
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
