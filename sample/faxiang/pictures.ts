/*
 * Draws the small pictures of the faxiang panels: ribbons for five rounds, pearls for the stages
 * and the frame of a vacant place. Ribbons and pearls come from functions that differ only in text
 * or colours, while the two stars are taken from the common kit.
 */
import { box, colours, disc, fade, fill, glow, type Pen, stroke, write } from '../../sandbox/pictures/draw';
import { itemFrames } from '../../sandbox/pictures/itemFrames';
import { kit, type KitPart } from '../../sandbox/pictures/kit';

const { gold, goldDeep, goldLight } = colours;

/** The ribbon of a slot, with the round in which its faxiang helps. */
const ribbon = (round: string): KitPart => ({
  size: [74, 30],
  draw: (pen: Pen, w, h) => {
    stroke(fill(box(pen, 1, 1, w - 2, h - 2, 8), fade(pen, [0, 0, 0, h], '#c0503a', '#6e1c18')), gold, 1.5);
    write(pen, `第${round}回合`, w / 2, h / 2 + 1, 15, '#fff3dc');
  },
});
/** A star of a stage: a pearl in a ring. */
const pearl = (light: string, dark: string): KitPart => ({
  size: [52, 52],
  draw: (pen, w) => {
    const m = w / 2;
    // The centre of the glow lies up and to the left of the pearl's, which makes the light seem to
    // fall from there. At size 52 the pearl has radius 18 and its ring 22.
    fill(disc(pen, m, m, m - 8), glow(pen, m - 4, m - 6, m, light, dark));
    stroke(disc(pen, m, m, m - 4), fade(pen, [0, 0, 0, w], goldLight, goldDeep), 3);
  },
});

const vacantPlace: KitPart = {
  size: [84, 84],
  draw: (pen, w, h) => {
    itemFrames['65baidi']!.draw(pen, w, h);
    // Moving by 7 centres the inner slot in the frame, as 7 + 70 + 7 = 84.
    pen.translate(7, 7);
    kit.slot_vacant!.draw(pen, 70, 70);
  },
};

export const parts: Record<string, KitPart> = {
  '203_biaoqian': ribbon('一'),
  '203_biaoqian02': ribbon('二'),
  '203_biaoqian03': ribbon('三'),
  '203_biaoqian04': ribbon('四'),
  '203_biaoqian05': ribbon('五'),
  '203_shengjie03': pearl('#8a9a96', '#33403d'),
  '203_shengjie04': pearl('#fff6c8', '#e08a1c'),
  '65daojukuangdi': vacantPlace,
  '65xingxing1': kit.star_on!,
  '65xingxing2': kit.star_off!,
};
