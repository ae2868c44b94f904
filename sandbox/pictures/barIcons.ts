/*
 * Draws the pictures of the bottom bar and the money line, and hands them out by name. Marks are
 * small drawings around the point 0, 0; helpers set them into a finished picture, `large` clipped
 * and on a coloured ground, `purse` shrunk for a line of text. Parts that have to stretch carry a
 * `grid` beside their size, and their drawing follows the width and height it is given. Some
 * pictures appear under two names with the same drawing.
 */
import { house } from './buildings';
import { at, box, colours, disc, fade, fill, glow, type Pen, shape, stroke, write } from './draw';
import { person, rest } from './figures';
import { type Ground, icon } from './hudIcons';
import type { KitPart } from './kit';
import { type Mark, symbol } from './symbols';

const { gold, goldDeep, goldLight, jade, jadeDeep, red } = colours;

/** Nothing of it goes over the round frame. */
const within =
  (mark: Mark): Mark =>
  (pen) => {
    // A clip can be taken off only by restoring, so without this pair it would also cut whatever
    // the pen draws later.
    pen.save();
    disc(pen, 0, 0, 28).clip();
    mark(pen);
    pen.restore();
  };
/**
 * The figure's origin is put 78 times the scale below the middle, about 67 at 0.86. That lies far
 * outside the clip of 28, so only what rises well above the origin is seen.
 */
const bust =
  (who: string, x = 0, scale = 0.86): Mark =>
  (pen) =>
    at(pen, x, 78 * scale, () => person(who)(pen, rest), 0, scale);
/**
 * The second figure is drawn over the first where they overlap; at a scale of 0.72 each origin
 * lies about 56 down.
 */
const couple: Mark = (pen) => {
  bust('player_1', -11, 0.72)(pen);
  bust('player_2', 11, 0.72)(pen);
};
const armour: Mark = (pen) => {
  fill(
    shape(pen, [-20, -16], [-8, -20], [0, -12, 8, -20], [20, -16], [15, 0], [14, 20, 0, 24], [-14, 20, -15, 0]),
    fade(pen, [-18, 0, 18, 0], '#f0f6f4', '#7d95a0'),
  );
  stroke(shape(pen, [0, -10], [0, 22]), '#4a6270', 2.5);
  for (const y of [-2, 8]) stroke(shape(pen, [-14, y], [0, y + 6, 14, y]), gold, 3);
  fill(disc(pen, 0, -4, 5), red);
};
const pavilion: Mark = (pen) => at(pen, 0, 24, () => house(172, 60, 2).draw(pen, 1), 0, 0.36);

/** Money on one line of text. */
const purse = (mark: Mark): KitPart => ({ size: [34, 34], draw: (pen, w, h) => at(pen, w / 2, h / 2, () => mark(pen), 0, 0.62) });
/** As the item is drawn, in its three shades. */
const ingot =
  (light: string, middle: string, dark: string): Mark =>
  (pen) => {
    const edge = 'rgba(25, 15, 10, 0.8)';
    const hull = shape(pen, [-28, -8], [-22, 20, 0, 20], [22, 20, 28, -8], [15, 2, 0, 2], [-15, 2, -28, -8]);
    // Filling keeps the path, so the stroke follows the same outline without building it again.
    stroke(fill(hull, fade(pen, [0, -8, 0, 20], light, middle, dark)), edge, 2);
    // Comes after the hull because it covers the middle of its upper rim; it reaches from -18 to
    // 4, as its fade does.
    stroke(fill(disc(pen, 0, -7, 13, 11), fade(pen, [0, -18, 0, 4], light, middle)), edge, 2);
  };
const coin: Mark = (pen) => {
  fill(disc(pen, 0, 0, 21), fade(pen, [0, -21, 0, 21], '#fff0a8', '#c8861c'));
  stroke(disc(pen, 0, 0, 16), '#a8681c', 2);
  fill(box(pen, -6, -6, 12, 12, 1), '#6e4210');
};

/** A band at an edge of the screen: lacquer with a gold line, and clouds that repeat where it stretches. */
const band = (height: number, atTop: boolean): KitPart => ({
  size: [64, height],
  grid: [8, 8, 48, height - 16],
  draw: (pen, w, h) => {
    fill(box(pen, 0, 0, w, h), fade(pen, [0, 0, 0, h], ...(atTop ? [jadeDeep, 'rgba(15, 43, 42, 0.82)'] : [jade, jadeDeep])));
    // The gold line lies on the side towards the middle of the screen: at 42 on the upper band,
    // which is 44 high, and at 0 on the lower one.
    const edge = atTop ? h - 2 : 0;
    fill(box(pen, 0, edge, w, 2), gold);
    if (!atTop) fill(box(pen, 0, 4, w, 1), 'rgba(251, 231, 168, 0.35)');
  },
});
/**
 * Corners of 16 are half the height of 32, so the ends are half circles. The grid leaves 15 on
 * either side of a middle of 10.
 */
const pill: KitPart = {
  size: [40, 32],
  grid: [15, 8, 10, 16],
  draw: (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 16), 'rgba(4, 14, 14, 0.62)');
    stroke(box(pen, 1, 1, w - 2, h - 2, 15), 'rgba(214, 169, 79, 0.55)', 1.5);
  },
};
/** Stands on a button behind which something pays today. */
const mark = (text: string, colour: string): KitPart => ({
  size: [34, 22],
  draw: (pen: Pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 8), fade(pen, [0, 0, 0, h], colour, '#5a1410'));
    write(pen, text, w / 2, h / 2, 14, '#fff3dc');
  },
});
const portraitFrame: KitPart = {
  size: [92, 92],
  draw: (pen, w) => {
    const m = w / 2;
    // With a half width of 46 the ring covers 39 to 45. Nothing is painted within about 37 of the
    // middle, so whatever lies beneath shows there.
    stroke(disc(pen, m, m, m - 4), fade(pen, [0, 0, 0, w], goldLight, gold, goldDeep), 6);
    stroke(disc(pen, m, m, m - 8), 'rgba(20, 12, 6, 0.6)', 1.5);
  },
};
const levelBadge: KitPart = {
  size: [40, 40],
  draw: (pen, w) => {
    fill(disc(pen, w / 2, w / 2, w / 2 - 1), fade(pen, [0, 0, 0, w], goldLight, gold, goldDeep));
    // Its radius is 3 less than that of the disc below, which leaves a gold rim of that width.
    fill(disc(pen, w / 2, w / 2, w / 2 - 4), glow(pen, w / 2, w / 2, w / 2, '#c8563e', '#5a1410'));
  },
};

/** For the large buttons. */
const large = (ground: Ground, mark: Mark): KitPart => icon(ground, within(mark), 84);

/** Everything that the bottom bar is drawn with, and the money line. */
export const barIcons: Record<string, KitPart> = {
  bar_ground: band(102, false),
  bar_money: band(44, true),
  bar_pill: pill,
  bar_frame: portraitFrame,
  bar_level: levelBadge,
  bar_role: large('jade', bust('player_2')),
  bar_profession: large('plum', bust('player_6')),
  bar_fly: large('blue', bust('tianxian_1')),
  bar_equip: large('amber', armour),
  bar_partner: large('plum', couple),
  bar_tiannv: large('blue', bust('tiannv_1')),
  bar_xiantong: large('jade', bust('player_3')),
  bar_xingjun: large('amber', bust('player_4')),
  bar_tianxian: large('jade', bust('tianxian_2')),
  bar_syzygy: large('plum', symbol('lotus')),
  bar_shenmo: large('red', symbol('swords')),
  bar_pet: large('blue', symbol('paw')),
  bar_battle: large('red', symbol('swords')),
  bar_town: large('jade', pavilion),
  bar_vip: icon('blue', 'crown'),
  bar_rank: icon('plum', 'podium'),
  bar_recharge: icon('red', 'ingot'),
  bar_coin: purse(coin),
  bar_ingot: purse(ingot('#fbeeb2', '#eec22f', '#946c0c')),
  bar_goldbind: purse(ingot('#d4f5e4', '#52b58c', '#1c6648')),
  '02yuanbao': purse(ingot('#fbeeb2', '#eec22f', '#946c0c')),
  '02bangdingyuanbao': purse(ingot('#d4f5e4', '#52b58c', '#1c6648')),
  bar_up: mark('进阶', '#e2602c'),
  bar_crit: mark('双倍', '#d8243c'),
};
