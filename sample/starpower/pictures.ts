/*
 * Draws the pictures of the stars and their maps in code. The parts are small pictures listed by
 * exact name, built by stone, entry and word. The families match a path by pattern, give its size
 * and choose a drawing from the name, such as a night sky whose hue follows from the suit or the
 * number in it.
 */
import { at, box, colours, dice, disc, type Drawing, fade, fill, glow, hsl, type Pen, shape, stroke, write } from '../../sandbox/pictures/draw';
import { itemLike, lettering } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column } from '../../sandbox/server/tables';

function spikes(pen: Pen, m: number, reach: number, colour: string): void {
  // The inner corners lie this far from the middle on both axes. For a reach of 24 that is 3.84,
  // which makes four thin points.
  const dip = reach * 0.16;
  fill(
    shape(
      pen,
      [m, m - reach],
      [m + dip, m - dip],
      [m + reach, m],
      [m + dip, m + dip],
      [m, m + reach],
      [m - dip, m + dip],
      [m - reach, m],
      [m - dip, m - dip],
      [m, m - reach],
    ),
    colour,
  );
}
/** A star on a dark stone; the brighter, the more it is lit. */
const stone = (light: string, dark: string, lit: number): KitPart => ({
  size: [64, 64],
  draw: (pen, w) => {
    const m = w / 2;
    fill(disc(pen, m, m, m - 1), fade(pen, [0, 0, 0, w], colours.goldLight, colours.gold, colours.goldDeep));
    // This disc is 3 smaller in radius than the gold one, which leaves a gold rim.
    fill(disc(pen, m, m, m - 4), glow(pen, m, m, m, light, dark, '#0d1a2c'));
    // Only the spikes are dimmed. The alpha stays with the pen, so it has to go back to 1 for what
    // is drawn later.
    pen.globalAlpha = lit;
    spikes(pen, m, m - 8, '#fffbe2');
    pen.globalAlpha = 1;
  },
});
/** An entry of the list, with a sign. */
const entry = (sign: string, hue: number): KitPart => ({
  size: [80, 80],
  draw: (pen, w) => {
    const m = w / 2;
    fill(disc(pen, m, m, m - 1), fade(pen, [0, 0, 0, w], colours.goldLight, colours.gold, colours.goldDeep));
    // The glow is centred above the middle, so that light seems to come from the top.
    fill(disc(pen, m, m, m - 4), glow(pen, m, m * 0.8, m, hsl(hue, 70, 62), hsl(hue, 65, 32), hsl(hue, 60, 14)));
    write(pen, sign, m, m * 1.04, 34, '#fff9e2', hsl(hue, 70, 14));
  },
});
/**
 * The width grows with the text: two characters make 60.
 */
const word = (text: string): KitPart => ({
  size: [24 + 18 * text.length, 26],
  draw: (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 2, 7), fade(pen, [0, 0, 0, h], '#e2602c', '#a02818'));
    write(pen, text, w / 2, h / 2 + 1, 16, '#fff3dc');
  },
});

export const parts: Record<string, KitPart> = {
  '209juxiez_yeqian': entry('蟹', 350),
  '209baiyangzuo_yeqian': entry('羊', 30),
  '209shizizuo_yeqian': entry('狮', 50),
  '209jinniuzuo_yeqian': entry('牛', 130),
  '209shuangyuzuo_yeqian': entry('鱼', 200),
  '209sheshouzuo_yeqian': entry('射', 270),
  '315xingtutubiao': entry('图', 230),
  '209xingxing': stone('#9fd0ff', '#2c5fae', 1),
  '209xingxing1': stone('#5a6a7c', '#26303c', 0.25),
  '209shierxingci3': stone('#c9a8ff', '#5a3a9c', 1),
  '209shierxingci4': stone('#ffd08a', '#a8641c', 1),
  '209xinglibeimian': stone('#5a6a7c', '#26303c', 0.1),
  '209dangqianmeixilian': stone('#5a6a7c', '#26303c', 0.1),
  '209tuijian': word('推荐'),
  '209manji': word('满级'),
};

const night =
  (hue: number, bright: boolean): Drawing =>
  (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 10), fade(pen, [0, 0, 0, h], hsl(hue, 45, bright ? 26 : 15), hsl(hue + 30, 50, bright ? 16 : 8)));
    // The outer colour has alpha 0, so the glow runs out into the sky without an edge.
    fill(disc(pen, w / 2, h / 2, h * 0.6), glow(pen, w / 2, h / 2, h * 0.6, hsl(hue, 70, 60, bright ? 0.5 : 0.2), hsl(hue, 70, 50, 0)));
    // The dice are named by the hue alone, so the bright and the dim sky of a suit ask for the
    // same dice.
    const roll = dice(`night${hue}`);
    // Each star takes its rolls in the order x, y, radius and alpha; a change of that order would
    // move the stars.
    for (let i = 0; i < 70; i++) fill(disc(pen, roll() * w, roll() * h, 0.6 + roll() * 1.5), `rgba(255, 255, 255, ${0.2 + roll() * 0.6})`);
    stroke(box(pen, 2, 2, w - 4, h - 4, 9), colours.gold, 2);
  };
const rings: Drawing = (pen, w, h) => {
  at(pen, w / 2, h / 2, () => {
    // The radii follow width and height apart, so the rings are ellipses: at 584 by 420 the
    // outermost has 262.8 and 189.
    for (const reach of [0.3, 0.6, 0.9]) stroke(disc(pen, 0, 0, (w / 2) * reach, (h / 2) * reach), 'rgba(159, 208, 255, 0.22)', 1.5);
  });
};
/**
 * The place in this list sets the hue, 25 degrees a step: wu is at 2 and gives 250. A name with
 * none of them has index -1 and gives 175.
 */
const suits = ['san', 'si', 'wu', 'qi', 'jiu', 'shier'];
/**
 * Takes the digits at the very end of the name. Without such digits exec gives null, which Number
 * turns into 0.
 */
const numberIn = (name: string): number => Number(/\d+$/.exec(name));

/**
 * For the lettering, names 1 to 3 come from the list, so 2 gives its second entry. Other numbers
 * are looked up in star_desc, and a missing text becomes an empty one.
 */
export const families: Family[] = [
  [/^image\/item\/10302\b/, 76, 76, () => itemLike('scroll', 220)],
  [
    /^image\/shouhuxingli\//,
    584,
    400,
    (name) => night(200 + 25 * suits.findIndex((suit) => name.startsWith(`209${suit}xing`)), name.endsWith('bg1')),
  ],
  [/^image\/xingtu\/bg/, 584, 420, (name) => night(205 + 20 * numberIn(name), true)],
  [/^image\/xingtu\/line/, 584, 420, () => rings],
  [
    /^image\/xingtu\/name/,
    190,
    55,
    (name) => lettering(['角宿', '亢宿', '氐宿'][numberIn(name) - 1] ?? column('star_desc', numberIn(name), 'desc') ?? ''),
  ],
];
