/*
 * Draws the pictures of the card album in code: the cards' figures, their frames, and the signs
 * and words around them. A figure is found by way of the card's race in the card table, which
 * picks one entry of the album list; the same list also yields the emblems, titles and letter
 * signs. Pictures asked for by path go through the families, while pieces asked for by name stand
 * ready in the parts. Nothing is painted until a returned draw function is called with a pen.
 */
import { at, box, colours, disc, type Drawing, fade, fill, glow, qualities, stroke, write } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { number, rowIds } from '../../sandbox/server/tables';

const { gold, goldDeep, goldLight, paper, paperDark, ink } = colours;
/** Beasts, demons, immortals, wardens, weapons: how each album's cards look, its colour, its name and its mark. */
const albums = [
  { figure: 'heti', colour: '#58a85c', stem: 'lingshouxi', name: '灵兽', mark: 'shou', sign: '兽' },
  { figure: 'faxiang', colour: '#a8483f', stem: 'yaomoxi', name: '妖魔', mark: 'mo', sign: '魔' },
  { figure: 'xingjun', colour: '#3f86d0', stem: 'xianfoxi', name: '仙佛', mark: 'xian', sign: '仙' },
  { figure: 'npc', colour: '#9a5bd0', stem: 'sanjiexi', name: '三界', mark: 'san', sign: '界' },
  { figure: 'shenbing', colour: '#c98a2c', stem: 'qibingxi', name: '奇兵', mark: 'bing', sign: '兵' },
] as const;
/**
 * Races 1 to 5 and 11 to 15 share the five looks: race 13 gives (13 - 1) % 10 = 2, the third
 * album. A race outside these, such as 0, falls back to the first.
 */
const albumOf = (card: number) => albums[(number('tujian_base', card, 'race') - 1) % 10] ?? albums[0];

/** The figure of a card before its own light. */
const figure =
  (card: number): Drawing =>
  (pen, w, h) => {
    const { figure: kind, colour } = albumOf(card);
    fill(disc(pen, w / 2, h * 0.5, w * 0.48), glow(pen, w / 2, h * 0.5, w * 0.48, `${colour}cc`, `${colour}00`));
    at(pen, w / 2, h * 0.9, () => figureOf(`${kind}_${card}`)(pen, rest), 0, h / 150);
  };
/**
 * Goes from an item's icon back to the card with that icon. An icon no card has gives 0, which
 * then goes through the fallback of albumOf.
 */
const cardOfIcon = (icon: string): number => rowIds('tujian_base').find((id) => number('tujian_base', id, 'icon') === Number(icon)) ?? 0;
/**
 * The item pattern takes 14301 to 14399 and leaves out 14300, which is no card's picture here.
 */
export const families: Family[] = [
  [/^image\/tujian\/\d/, 160, 170, (name) => figure(Number(name))],
  [/^image\/item\/143(0[1-9]|[1-9]\d)\b/, 76, 76, (icon) => figure(cardOfIcon(icon))],
];

/** A card's frame, with a strip of parchment for its name. */
const frame = (colour: string): KitPart => ({
  size: [184, 236],
  // The upright measures are fixed for a height of 236: the dark window ends at 8 + 172 = 180, and
  // the parchment runs from 182 to 230. Another size needs new numbers here.
  draw: (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 10), fade(pen, [0, 0, 0, h], goldLight, gold, goldDeep));
    fill(box(pen, 3, 3, w - 6, h - 6, 8), colour);
    fill(box(pen, 8, 8, w - 16, 172, 5), fade(pen, [0, 0, 0, h], '#24312f', '#14201f'));
    fill(box(pen, 8, 182, w - 16, 48, 5), fade(pen, [0, 182, 0, h], paper, paperDark));
  },
});
const sign = (text: string, colour: string): KitPart => ({
  size: [36, 36],
  draw: (pen, w) => {
    stroke(fill(disc(pen, w / 2, w / 2, w / 2 - 2), colour), goldLight, 2);
    write(pen, text, w / 2, w / 2 + 1, 20, '#fff3dc', ink);
  },
});
/**
 * The draw function uses the width and height given here, not those handed to it, so text and size
 * stay in step.
 */
const word = (text: string, colour: string, w = 100, h = 28): KitPart => ({
  size: [w, h],
  draw: (pen) => write(pen, text, w / 2, h / 2, h * 0.72, fade(pen, [0, -h / 2, 0, h / 2], '#ffffff', colour), ink, w - 8),
});
const emblem = (kind: string, colour: string): KitPart => ({
  size: [72, 72],
  draw: (pen, w) => {
    fill(disc(pen, w / 2, w / 2, w / 2), glow(pen, w / 2, w / 2, w / 2, `${colour}ee`, `${colour}55`, `${colour}00`));
    at(pen, w / 2, w - 8, () => figureOf(`${kind}_1`)(pen, rest), 0, 0.5);
  },
});

/**
 * The number at the end of a name is the place in the qualities plus one, so reordering the
 * qualities or the albums' marks changes which picture a name gets.
 */
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(qualities.map((colour, i) => [`152kapai${i + 1}`, frame(colour)])),
  ...Object.fromEntries(
    albums.flatMap(({ figure: kind, colour, stem, name, mark, sign: letter }) => [
      [`152${stem}1`, emblem(kind, colour)],
      [`152${stem}`, word(`${name}系`, goldLight)],
      [`152zhen${stem}`, word(`珍·${name}`, '#ff9cf0')],
      ...qualities.map((of, i): [string, KitPart] => [`152${mark}${i + 1}`, sign(letter, of)]),
    ]),
  ),
  '152zhen': word('珍', '#ff9cf0', 48),
  '152manxing': word('已满星', goldLight, 130, 44),
  '152weijihuo': word('未激活', '#a9b4b0', 90),
  '152manji': word('已满级', goldLight, 90),
};
