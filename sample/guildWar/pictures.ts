/*
 * Draws the stage names and two round knobs for the guild war. The last digit of a picture's name
 * picks the colour, and the rest picks the word: tianmen1 is 天门 in gold, tianmen2 the same in
 * grey.
 */
import { disc, type Drawing, fill, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const stages: Readonly<Record<string, string>> = { shenshan: '神山', tianmen: '天门', baodian: '宝殿', shending: '神鼎' };
/** A stage of the war: golden once it is reached. */
const stageName =
  (name: string): Drawing =>
  (pen, width, height) =>
    write(pen, stages[name.slice(0, -1)] ?? '', width / 2, height / 2, 21, name.endsWith('1') ? '#ffd86b' : '#8fa39b', '#14201f');
const knob = (colour: string): KitPart => ({
  size: [24, 24],
  // A radius of 9 in the 24 wide square leaves 3 around it for the outline.
  draw: (pen, w, h) => {
    stroke(fill(disc(pen, w / 2, h / 2, w / 2 - 3), colour), '#fbe7a8', 2);
  },
});

export const families: Family[] = [[/^ui\/meishuzi\/(shenshan|tianmen|baodian|shending)[12]/, 64, 28, stageName]];
export const parts: Record<string, KitPart> = { '146dianyi': knob('#ffd86b'), '146dianer': knob('#4a5a55') };
