/*
 * Draws the tower's pictures by matching image names to painters, and supplies the labels that go
 * on them. Difficulty plates and attribute gems read the end of the name to choose their colours.
 */
import { colours, fade, fill, box, type Pen, stroke } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import type { KitPart } from '../../sandbox/pictures/kit';
import { scenery } from '../../sandbox/pictures/scenery';

/** Behind what can be chosen: jade, gold and red. */
const PLATES = [
  ['#e9f3e2', '#a9cdb0'],
  ['#fbf0d0', '#e0bd74'],
  ['#fbe2d2', '#dd9378'],
] as const;
const plate = (name: string) => (pen: Pen, w: number, h: number) => {
  // The name must end in a digit from 1 up: `nandu2` gives index 1, the gold pair. A 4 would wrap
  // round to jade.
  const [light, dark] = PLATES[(Number(name.at(-1)) - 1) % PLATES.length]!;
  stroke(fill(box(pen, 3, 3, w - 6, h - 6, 10), fade(pen, [0, 0, 0, h], light, dark)), colours.goldDeep, 3);
};
const attrHues: Record<string, number> = { 1: 120, 2: 0, 3: 210, 11: 40 };

export const families: Family[] = [
  [/^image\/tslx\/nandu/, 170, 400, plate],
  [/^image\/tslx\/shuxing/, 104, 104, (name) => itemLike('gem', attrHues[name.slice('shuxing'.length)] ?? 280)],
  [/^image\/tslx\/box/, 110, 110, () => itemLike('chest', 40)],
  [/^ui\/bg\/tslx/, 584, 420, scenery],
];
export const words = {
  nandu1: '简单',
  nandu2: '普通',
  nandu3: '困难',
  shuxing1: '生命',
  shuxing2: '攻击',
  shuxing3: '防御',
  shuxing11: '增伤',
};
export const parts: Record<string, KitPart> = { '174shouhu1': { size: [76, 76], draw: itemLike('lotus', 320) } };
