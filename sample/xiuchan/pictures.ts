/*
 * Draws the xiuchan pictures with a few makers: pearls with a sign, letters, grounds and rings.
 * The makers take signs and colours and give back drawings for later. Pictures under
 * image/xiuchan/ are found by name through the family, those of the kit through parts, and both
 * use the same pearl.
 */
import { box, colours, disc, type Drawing, fade, fill, glow, hsl, stroke, write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const { goldLight, goldDeep, ink } = colours;

/** A pearl with a sign. */
const pearl =
  (sign: string, hue: number): Drawing =>
  (pen, w) => {
    // The measures follow from the width: at 76 the radius is 38 and the sign has size 36.48.
    const r = w / 2;
    // At that width the gold disc has radius 37 and the pearl over it 35, which leaves a rim of 2.
    fill(disc(pen, r, r, r - 1), goldDeep);
    fill(disc(pen, r, r, r - 3), glow(pen, r * 0.7, r * 0.6, r * 1.3, hsl(hue, 70, 82), hsl(hue, 65, 44), hsl(hue, 70, 20)));
    write(pen, sign, r, r + 1, w * 0.48, '#fffbe8', ink);
  };
const pearlPart = (sign: string, hue: number): KitPart => ({ size: [76, 76], draw: pearl(sign, hue) });
const letter = (sign: string, colour: string): KitPart => ({
  size: [64, 64],
  draw: (pen, w) => write(pen, sign, w / 2, w / 2, 52, colour, ink),
});
const ground = (top: string, bottom: string, edge: string): KitPart => ({
  size: [184, 132],
  draw: (pen, w, h) => void stroke(fill(box(pen, 2, 2, w - 4, h - 4, 12), fade(pen, [0, 0, 0, h], top, bottom)), edge, 3),
});
/**
 * A width of 280 gives a radius of 124, and the line of 22 covers 113 to 135 from the middle.
 */
const ring =
  (colour: string): Drawing =>
  (pen, w) =>
    void stroke(disc(pen, w / 2, w / 2, w / 2 - 16), colour, 22);

/**
 * Signs and hues are the same as those of the matching pearls in parts, so a change here belongs
 * there too.
 */
const energies: Record<string, [sign: string, hue: number]> = { jinling: ['金', 46], muling: ['木', 120], shuiling: ['水', 210], huoling: ['火', 8] };
const bodies: Record<string, [sign: string, hue: number]> = {
  puti: ['菩', 130],
  liuli: ['琉', 195],
  jingang: ['刚', 44],
  lianhua: ['莲', 320],
  mingwang: ['明', 12],
  wugou: ['净', 265],
};
/**
 * Energies are looked up first, then bodies; a name in neither gets the sign 禅 in hue 30.
 */
export const families: Family[] = [[/^image\/xiuchan\//, 76, 76, (name) => pearl(...(energies[name] ?? bodies[name] ?? ['禅', 30]))]];

/**
 * 357foqi_di and 357foqi_quan have the same size and ring, so the bright one covers the dark one
 * exactly when laid over it.
 */
export const parts: Record<string, KitPart> = {
  '357icon_jin': pearlPart('金', 46),
  '357icon_mu': pearlPart('木', 120),
  '357icon_shui': pearlPart('水', 210),
  '357icon_huo': pearlPart('火', 8),
  '357icon_tu': pearlPart('土', 28),
  '357icon_tianyan': pearlPart('眼', 200),
  '357icon_er': pearlPart('耳', 160),
  '357icon_taxin': pearlPart('心', 350),
  '357icon_shenjing': pearlPart('足', 90),
  '357icon_suming': pearlPart('命', 270),
  '357icon_loujin': pearlPart('尽', 40),
  '357_d': letter('丁', '#9aa39f'),
  '357_c': letter('丙', '#58d86c'),
  '357_b': letter('乙', '#5aa6ff'),
  '357_a': letter('甲', '#d88aff'),
  '357s': letter('特', '#ffb43c'),
  '357tishidi01': ground('#2b4a48', '#172b2a', '#5f7f74'),
  '357tishidi02': ground('#4f6a3a', '#2a3d1e', goldLight),
  '357xuanzhong': { size: [92, 92], draw: (pen, w) => void stroke(disc(pen, w / 2, w / 2, w / 2 - 4), '#ffe27a', 5) },
  '357foqi_di': { size: [280, 280], draw: ring('rgba(12, 30, 28, 0.7)') },
  '357foqi_quan': { size: [280, 280], draw: ring('#ffd86b') },
  '357lianzuo': { size: [150, 150], draw: itemLike('lotus', 320) },
};
