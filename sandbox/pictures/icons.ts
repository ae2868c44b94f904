/*
 * Draws emblems, medals, heads, figures and gold lettering from little more than a name. An item's
 * emblem comes from a fixed table, else from words in the item's name, else by chance. The chance
 * values come from `dice(name)`, so the order of the rolls within a drawing is part of its look.
 * Emblems are drawn around a middle in small units and scaled to the width by their caller. Item
 * names are read once, when the module loads, so the item table has to be readable by then.
 */
import { column, rowIds } from '../server/tables';
import { at, box, colours, dice, disc, type Drawing, fade, fill, glow, hsl, type Pen, pick, shape, stroke, write } from './draw';
import { figureOf, person, rest } from './figures';

const { gold, goldDeep, goldLight, ink } = colours;
/** Drawn around (0, 0) within 30 pixels. */
type Emblem = (pen: Pen, hue: number) => void;

/**
 * Outlines the path still held by the pen and hands the pen on, so it has to come right after the
 * fill of the same shape; done first, the fill would cover the inner half of the line.
 */
const edge = (pen: Pen): Pen => stroke(pen, 'rgba(25, 15, 10, 0.8)', 1.6);
/**
 * Light falls from the upper left: lightness goes from 84 through 56 to 30 across the emblem. The
 * gradient lies in the pen's units of the moment, so parts drawn through `at` carry their light
 * along with their turn.
 */
const shaded = (pen: Pen, hue: number, saturation = 65): Pen =>
  edge(fill(pen, fade(pen, [-18, -26, 18, 28], hsl(hue, saturation, 84), hsl(hue, saturation, 56), hsl(hue, saturation, 30))));

const emblems = {
  gourd: (pen, hue) => {
    shaded(disc(pen, 0, 12, 18, 16), hue);
    shaded(disc(pen, 0, -10, 11, 11), hue);
    stroke(shape(pen, [-9, -1], [0, 3, 9, -1]), '#c8402f', 4);
    stroke(shape(pen, [0, -20], [2, -28, 8, -27]), '#5a7a34', 4);
  },
  pill: (pen, hue) => {
    for (const [x, y, size] of [
      [-10, 8, 13],
      [11, 10, 12],
      [1, -9, 15],
    ] as const) {
      shaded(disc(pen, x, y, size), hue);
      fill(disc(pen, x - size * 0.35, y - size * 0.4, size * 0.25), 'rgba(255, 255, 255, 0.85)');
    }
  },
  scroll: (pen, hue) =>
    at(
      pen,
      0,
      0,
      () => {
        edge(fill(box(pen, -14, -22, 28, 44, 2), fade(pen, [-14, 0, 14, 0], '#fff6df', '#e6cf9c')));
        for (const y of [-12, -4, 4, 12]) stroke(shape(pen, [-8, y], [8, y]), 'rgba(90, 60, 30, 0.45)', 2);
        for (const y of [-23, 23]) shaded(box(pen, -19, y - 4, 38, 8, 4), hue);
      },
      0.35,
    ),
  gem: (pen, hue) => {
    shaded(shape(pen, [0, -24], [22, -6], [0, 26], [-22, -6], [0, -24]), hue, 85);
    stroke(shape(pen, [-22, -6], [22, -6], [0, 26], [-8, -6], [0, -24], [8, -6], [0, 26]), 'rgba(255, 255, 255, 0.55)', 1.4);
  },
  ingot: (pen, hue) => {
    shaded(shape(pen, [-30, -8], [-24, 22, 0, 22], [24, 22, 30, -8], [16, 2, 0, 2], [-16, 2, -30, -8]), hue, 85);
    shaded(shape(pen, [-15, -2], [-14, -22, 0, -22], [14, -22, 15, -2], [8, 6, 0, 6], [-8, 6, -15, -2]), hue, 85);
  },
  // Ignores the hue, like `talisman` and `fish`: coins are gold whatever `known` or the dice say.
  coin: (pen) => {
    for (const [x, y] of [
      [-9, 9],
      [10, 11],
      [1, -8],
    ] as const) {
      edge(fill(disc(pen, x, y, 14), fade(pen, [x - 10, y - 14, x + 10, y + 14], '#fff0a8', '#e0a128', '#96600f')));
      edge(fill(box(pen, x - 4, y - 4, 8, 8, 1), '#7a4d10'));
    }
  },
  // Leaves stay green for any hue from 0 to 360, since 90 + hue / 8 runs only from 90 to 135.
  herb: (pen, hue) => {
    stroke(shape(pen, [0, 26], [-4, 6, 2, -12]), '#3f7a34', 4);
    for (const [x, y, turn] of [
      [-10, 8, -0.9],
      [11, 2, 0.9],
      [-9, -8, -0.6],
      [2, -17, 0.1],
    ] as const)
      at(pen, x, y, () => shaded(shape(pen, [0, 10], [-11, 0, 0, -14], [11, 0, 0, 10]), 90 + hue / 8), turn);
  },
  blade: (pen, hue) =>
    at(
      pen,
      0,
      0,
      () => {
        shaded(shape(pen, [-5, 10], [-5, -24], [0, -31], [5, -24], [5, 10]), hue, 35);
        edge(fill(box(pen, -13, 9, 26, 6, 3), gold));
        edge(fill(box(pen, -3, 15, 6, 13, 2), goldDeep));
      },
      0.7,
    ),
  talisman: (pen) =>
    at(
      pen,
      0,
      0,
      () => {
        edge(fill(box(pen, -13, -26, 26, 52, 2), fade(pen, [0, -26, 0, 26], '#ffe28a', '#f0b93c')));
        write(pen, '敕', 0, -12, 17, '#b4281e');
        stroke(shape(pen, [-6, 3], [8, 5, 0, 10], [-8, 14, 6, 20]), '#b4281e', 2.5);
      },
      -0.15,
    ),
  ring: (pen, hue) => {
    pen.beginPath();
    pen.arc(0, 3, 19, 0, Math.PI * 2);
    // Runs the other way round than the outer circle, so the two cancel under the nonzero fill
    // rule and the middle stays open.
    pen.arc(0, 3, 9, 0, Math.PI * 2, true);
    shaded(pen, hue, 45);
    stroke(shape(pen, [0, -16], [0, -28]), '#c8402f', 3);
  },
  lotus: (pen, hue) => {
    // Outer petals first, the upright one last and on top. Their hue moves with the tilt, equally
    // on both sides: by 22.5 for 1.25, by 11.7 for 0.65, not at all for the middle.
    for (const turn of [-1.25, 1.25, -0.65, 0.65, 0])
      at(pen, 0, 18, () => shaded(shape(pen, [0, 0], [-13, -18, 0, -40], [13, -18, 0, 0]), hue + Math.abs(turn) * 18, 75), turn);
    fill(disc(pen, 0, -14, 18), glow(pen, 0, -14, 18, 'rgba(255, 250, 210, 0.7)', 'rgba(255, 240, 170, 0)'));
  },
  chest: (pen, hue) => {
    shaded(box(pen, -23, -6, 46, 28, 4), hue, 45);
    shaded(shape(pen, [-23, -6], [-23, -24, 0, -24], [23, -24, 23, -6], [-23, -6]), hue, 45);
    stroke(shape(pen, [-23, -6], [23, -6]), gold, 4);
    edge(fill(box(pen, -5, -10, 10, 12, 2), goldLight));
  },
} satisfies Record<string, Emblem>;

/** Only for things that are named so. */
const namedEmblems: Record<string, Emblem> = {
  robe: (pen, hue) => {
    shaded(shape(pen, [-8, -24], [-28, -8], [-22, 4], [-13, -3], [-18, 26], [18, 26], [13, -3], [22, 4], [28, -8], [8, -24], [-8, -24]), hue);
    stroke(shape(pen, [-8, -23], [3, -6], [8, -23]), goldLight, 3);
    stroke(shape(pen, [-13, 2], [13, 2]), gold, 5);
  },
  wings: (pen, hue) => {
    // From the lowest feather to the highest, each over the last and longer than it: 20 + 10 /
    // turn gives 25.7, 28.3 and 35.4 units. `side` mirrors both place and turn.
    for (const side of [-1, 1])
      for (const turn of [1.75, 1.2, 0.65])
        at(pen, 2 * side, 10, () => shaded(shape(pen, [0, 0], [-9, -16, 0, -20 - 10 / turn], [9, -16, 0, 0]), hue, 55), turn * side);
  },
  horse: (pen, hue) => {
    shaded(shape(pen, [2, -24], [30, -18, 26, 26], [12, 26], [2, -24]), hue + 40);
    shaded(shape(pen, [-4, -19], [-1, -29], [5, -20], [22, -8, 18, 26], [-12, 26], [-2, 12, -4, 2], [-21, 9], [-29, 4, -25, -2], [-4, -19]), hue, 30);
    fill(disc(pen, -7, -9, 2.2), ink);
  },
  book: (pen, hue) => {
    edge(fill(box(pen, -16, -21, 36, 46, 3), '#f3e6c4'));
    shaded(box(pen, -19, -25, 36, 46, 3), hue, 45);
    edge(fill(box(pen, -2, -19, 13, 25, 1), '#fff6df'));
    for (const y of [-16, -2, 12]) stroke(shape(pen, [-18, y], [-11, y]), goldLight, 2);
  },
  paw: (pen, hue) => {
    shaded(disc(pen, 0, 11, 16, 13), hue);
    for (const side of [-1, 1]) {
      shaded(disc(pen, 8 * side, -15, 6, 9), hue);
      shaded(disc(pen, 21 * side, -4, 6, 8, 0.4 * side), hue);
    }
  },
  fish: (pen) => {
    shaded(shape(pen, [14, 0], [29, -14], [25, 0], [29, 14], [14, 0]), 24, 80);
    shaded(disc(pen, -5, 0, 23, 13), 30, 80);
    fill(disc(pen, -18, -3, 2.2), ink);
    for (const x of [-8, -1, 6]) stroke(shape(pen, [x + 2, -7], [x - 2, 7]), 'rgba(70, 30, 10, 0.6)', 2);
  },
};
/** An item looks like what its name says; the first that fits. */
const emblemsByWord: readonly (readonly [words: RegExp, emblem: Emblem | undefined])[] = [
  [/丹/, emblems.pill],
  [/书|经$/, namedEmblems.book],
  [/坐骑/, namedEmblems.horse],
  [/羽翼/, namedEmblems.wings],
  [/神兵/, emblems.blade],
  [/皮肤|时装|羽衣/, namedEmblems.robe],
  [/称号|残卷/, emblems.scroll],
  [/石|玉|精华/, emblems.gem],
  [/卡|券|符/, emblems.talisman],
  [/礼|匣|袋/, emblems.chest],
  [/魂/, emblems.gourd],
  [/装备/, emblems.blade],
  [/果/, emblems.herb],
  [/莲|玫瑰|仙缘|桃花|花雨/, emblems.lotus],
  [/狐|灵印/, namedEmblems.paw],
  [/鱼/, namedEmblems.fish],
];
/**
 * Where several items share an icon, the name in the last row wins. Keys are made text because
 * pictures are asked for by text.
 */
const itemNames = new Map(rowIds('item').map((id) => [String(column('item', id, 'icon')), column<string>('item', id, 'name')]));
/**
 * Gives undefined for an icon without an item and for a name that no word fits; `item` then falls
 * back on chance. Order decides: '魂石' is a gem, as 石 stands above 魂.
 */
const emblemOfItem = (icon: string): Emblem | undefined => emblemsByWord.find(([words]) => words.test(itemNames.get(icon) ?? ''))?.[1];

/** Things that a player looks for by their look. */
const known: Record<string, [emblem: keyof typeof emblems, hue: number]> = {
  8000: ['ingot', 46],
  8001: ['ingot', 150],
  8002: ['coin', 46],
  8003: ['gourd', 200],
  1001: ['pill', 120],
  1002: ['chest', 12],
  1003: ['chest', 270],
  1004: ['scroll', 40],
  6011: ['chest', 210],
  6012: ['chest', 30],
  xiuchan: ['lotus', 320],
};

/** An emblem in its own light. */
const shining =
  (emblem: Emblem, hue: number): Drawing =>
  (pen, width) => {
    const paint = (): void => {
      fill(disc(pen, 0, 0, 34), glow(pen, 0, 0, 34, hsl(hue, 90, 80, 0.5), hsl(hue, 90, 70, 0)));
      emblem(pen, hue);
    };
    at(pen, width / 2, width / 2, paint, 0, width / 76);
  };
/** For an item that its name does not describe; `hue` from 0 to 360, red being 0. */
export const itemLike = (emblem: keyof typeof emblems, hue: number): Drawing => shining(emblems[emblem], hue);

/** What a bag cell shows. */
export const item =
  (name: string): Drawing =>
  (pen, width) => {
    const roll = dice(name);
    // Picked before it is known whether it is needed, so that the hue below is taken at the same
    // place in the rolls either way. Adding to `emblems` widens this choice and can change the
    // look of items without a fitting name.
    const byChance = pick(roll, Object.values(emblems));
    const [emblem, hue] = known[name] ? [emblems[known[name][0]], known[name][1]] : [emblemOfItem(name) ?? byChance, roll() * 360];
    shining(emblem, hue)(pen, width, width);
  };

const signs = Array.from('火水雷风剑冰木土月日龙凤云星影魂灵玄天地阴阳光梦');
/** A skill or a system: a round stone with a sign. */
export const medal =
  (name: string, sign?: string): Drawing =>
  (pen, width) => {
    const roll = dice(name);
    const m = width / 2;
    const hue = roll() * 360;
    fill(disc(pen, m, m, m - 1), fade(pen, [0, 0, 0, width], goldLight, gold, goldDeep));
    fill(disc(pen, m, m, m * 0.88), glow(pen, m, m * 0.8, m, hsl(hue, 75, 62), hsl(hue, 70, 34), hsl(hue, 65, 16)));
    for (let i = 0; i < 3; i++) stroke(disc(pen, m, m, m * (0.3 + i * 0.2), m * 0.2, roll() * 3), hsl(hue + 30, 90, 82, 0.25), width / 40);
    // The sign is picked after the hue and the three swirls, so passing a `sign` leaves those as
    // they are.
    write(pen, sign ?? pick(roll, signs), m, m * 1.03, width * 0.5, '#fff9e2', hsl(hue, 70, 14));
  };

/** Of a skill or a rune in the table: with the middle sign of its name. */
export const namedMedal =
  (table: string) =>
  (icon: string): Drawing => {
    const id = rowIds(table).find((row) => String(column(table, row, 'icon')) === icon);
    // The second sign, thus the middle one of three. A name of one sign gives undefined, as does a
    // missing row, and `medal` then picks a sign itself.
    return medal(icon, id ? column<string>(table, id, 'name')[1] : undefined);
  };

/** The head of a person or a beast, in a round window. */
export const head =
  (name: string): Drawing =>
  (pen, width) => {
    const hue = dice(name)() * 360;
    const m = width / 2;
    fill(disc(pen, m, m, m - 1), fade(pen, [0, 0, 0, width], goldLight, gold, goldDeep));
    pen.save();
    // Keeps the figure within the window. The `save` before and the `restore` after are needed,
    // since a clip would otherwise cut whatever the pen draws next.
    disc(pen, m, m, m * 0.9).clip();
    fill(box(pen, 0, 0, width, width), fade(pen, [0, 0, 0, width], hsl(hue, 45, 72), hsl(hue, 45, 38)));
    // The figure's origin lies far below the picture, at 2.2 widths. At a scale of width / 56 the
    // window shows only what stands about 70 to 120 units above that origin.
    at(pen, m, width * 2.2, () => figureOf(`player_${name}`)(pen, rest), 0, width / 56);
    pen.restore();
  };

/** A full figure on a clear ground. */
export const portrait =
  (name: string): Drawing =>
  (pen, width, height) => {
    const hue = dice(name)() * 360;
    fill(disc(pen, width / 2, height * 0.48, width / 2), glow(pen, width / 2, height * 0.48, width / 2, hsl(hue, 80, 85, 0.55), hsl(hue, 80, 80, 0)));
    // A two-digit name ending in 2 is drawn as its first digit, so '12' uses `player_1`, while
    // '112' stays as it is. The hue above still comes from the full name.
    at(pen, width / 2, height * 0.95, () => person(`player_${name.replace(/^(\d)2$/, '$1')}`)(pen, rest), 0, height / 125);
  };

/** What the letterings say that several features have. */
export const spoken: Record<string, string> = {
  tiaozhanchenggong: '挑战成功',
  tiaozhanshibai: '挑战失败',
  yibeisu: '一倍速',
  erbeisu: '二倍速',
  sanbeisu: '三倍速',
  sibeisu: '四倍速',
  xiuchan: '修禅',
  qianghuadashi: '强化大师',
  jingliandashi: '精炼大师',
  duanliandashi: '锻炼大师',
  gemdashi: '宝石大师',
  jinzhuangdashi: '金装大师',
  yijieshenmo: '异界神魔',
  tianren: '天人',
  lingxian: '灵仙',
  ...Object.fromEntries(
    ['武器', '头盔', '项链', '上衣', '披风', '腰带', '护腕', '戒指', '裤子', '鞋子'].map((slot, i) => [`zhuangbei${i + 1}`, slot]),
  ),
};
/** On a red flag: what a small mark on a card says. */
export const tag =
  (text: string): Drawing =>
  (pen, width, height) => {
    // Depth of the notch at the right. The words are centred on what remains and kept one more
    // tail narrower: at 80 by 32 their middle is 36 and their limit 64.
    const tail = height / 4;
    fill(
      shape(pen, [0, 4], [width, 4], [width - tail, height / 2], [width, height - 4], [0, height - 4]),
      fade(pen, [0, 0, 0, height], '#e2583f', '#a3261c'),
    );
    write(pen, text, (width - tail) / 2, height / 2, height * 0.56, '#fffaf0', '', width - tail * 2);
  };
/** Lettering in gold, on a dark ribbon, so that it can be read on parchment too. */
export const lettering =
  (name: string): Drawing =>
  (pen, width, height) => {
    // Half the ribbon's length, growing with the number of signs and stopped by the picture's
    // edge: at height 50 four signs give 50 * 1.69 = 84.5 to each side.
    const half = Math.min(width / 2, height * (0.45 + 0.31 * (spoken[name] ?? name).length));
    const left = width / 2 - half;
    const right = width / 2 + half;
    const top = height * 0.12;
    const bottom = height - top;
    const notch = height / 7;
    const ribbon = shape(
      pen,
      [left, top],
      [right, top],
      [right - notch, height / 2],
      [right, bottom],
      [left, bottom],
      [left + notch, height / 2],
      [left, top],
    );
    // `ribbon` is the pen with the path on it, not a shape of its own, so it must be used before
    // another path is begun.
    stroke(fill(ribbon, 'rgba(66, 28, 16, 0.88)'), 'rgba(214, 169, 79, 0.7)', 1.5);
    write(
      pen,
      spoken[name] ?? name,
      width / 2,
      height / 2,
      height * 0.62,
      fade(pen, [0, -height / 3, 0, height / 3], '#fffbe0', '#ffd76a', '#c0761c'),
      ink,
      width - notch * 4,
    );
  };
