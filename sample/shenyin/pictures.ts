/*
 * Draws the seals, the empty places for them and the disc of a position, and supplies the texts of
 * the formation labels. The number at the end of a picture's name is the seal type, which picks
 * the hue and, through the sample tables, the sign. The paths choose between a full seal and a
 * hollow one, and the texts are built from table rows, keyed by a prefix and the row id.
 */
import { box, colours, disc, type Drawing, fade, fill, glow, hsl, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column, rowIds } from '../../sandbox/server/tables';

const { gold, goldLight, goldDeep, ink } = colours;
const HUES = [46, 28, 270, 130, 210, 8, 90, 185];
/**
 * Only digits at the very end count; a name without them gives 0, which leads to hue 0 below.
 */
const numberIn = (name: string): number => Number(/\d+$/.exec(name)?.[0] ?? 0);
/**
 * Takes the first character of the seal's name.
 */
const signOf = (type: number): string => column<string>('zhenfa_activate', type, 'name')?.[0] ?? '印';

/** A square seal of jade, cut with the sign of its element. */
const seal = (name: string): Drawing => {
  const type = numberIn(name);
  const hue = HUES[type - 1] ?? 0;
  return (pen, w) => {
    // Measures are shares of the width, so one drawing serves both 220 and 84: the inset is 26.4
    // on the large picture and about 10 on the small one.
    const edge = w * 0.12;
    fill(disc(pen, w / 2, w / 2, w / 2), glow(pen, w / 2, w / 2, w / 2, hsl(hue, 90, 75, 0.7), hsl(hue, 90, 70, 0)));
    fill(
      box(pen, edge, edge, w - 2 * edge, w - 2 * edge, w / 10),
      fade(pen, [0, edge, 0, w - edge], hsl(hue, 62, 70), hsl(hue, 60, 42), hsl(hue, 62, 26)),
    );
    stroke(box(pen, edge, edge, w - 2 * edge, w - 2 * edge, w / 10), goldLight, w / 40);
    stroke(box(pen, edge * 1.6, edge * 1.6, w - 3.2 * edge, w - 3.2 * edge, w / 14), gold, w / 90);
    write(pen, signOf(type), w / 2, w * 0.51, w * 0.46, '#fffbe8', ink);
  };
};
/** Where a seal that is not active would lie. */
const hollow =
  (name: string): Drawing =>
  (pen, w) => {
    // Fixed insets are enough here, as the family has a single size: at 84 the box is 72 wide.
    fill(box(pen, 6, 6, w - 12, w - 12, 10), fade(pen, [0, 0, 0, w], '#3d5553', '#182a2a'));
    stroke(box(pen, 6, 6, w - 12, w - 12, 10), '#7d918c', 2);
    write(pen, signOf(numberIn(name)), w / 2, w * 0.51, w * 0.42, '#92a6a0', '#14201f');
  };

/**
 * The general icon pattern also matches the background names, so the narrower one has to stay in
 * front of it.
 */
export const families: Family[] = [
  [/^image\/shenyinbase\//, 220, 220, seal],
  [/^image\/shenyinicon\/shenyinbg/, 84, 84, hollow],
  [/^image\/shenyinicon\//, 84, 84, seal],
];
export const parts: Record<string, KitPart> = {
  shenyin_position: {
    size: [96, 96],
    draw: (pen, w) => {
      fill(disc(pen, w / 2, w / 2, w / 2 - 1), goldDeep);
      fill(disc(pen, w / 2, w / 2, w / 2 - 4), glow(pen, w / 2, w / 2, w / 2, '#3f8274', '#143431'));
      stroke(disc(pen, w / 2, w / 2, w / 2 - 12), goldLight, 1.5);
    },
  },
};

/**
 * Read while the module loads, so the tables must be available by then.
 */
const positions = rowIds('zhenfa_godarray');
const each = (prefix: string, ids: readonly number[], say: (id: number) => string): Record<string, string> =>
  Object.fromEntries(ids.map((id) => [prefix + id, say(id)]));
/**
 * The ordinals are picked by id, so position ids have to lie between 1 and 10: id 3 gives 三号位.
 */
export const words: Record<string, string> = {
  '114weikaifang': '未开放',
  ...each('114zhenweiming', positions, (id) => column('zhenfa_godarray', id, 'name')),
  ...each('114zhenweihao', positions, (id) => column('zhenfa_godarray', id, 'name')),
  ...each('114zhenwei', positions, (id) => `${'一二三四五六七八九十'[id - 1]}号位`),
  ...each('114zhenling', rowIds('zhenfa_activate'), (id) => `${column<string>('zhenfa_activate', id, 'name').slice(0, 2)}阵灵`),
};
