import { at, colours, fade, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { KitPart } from '../../sandbox/pictures/kit';

const PIECE = 133;
/** A quarter of a mount before the evening sky. */
const piece = (mount: string, place: number): KitPart => ({
  size: [PIECE, PIECE],
  draw(pen, w, h) {
    fill(shape(pen, [0, 0], [w, 0], [w, h], [0, h]), fade(pen, [0, 0, w, h], '#3f7d86', '#214452'));
    at(pen, w - w * (place % 2), 2 * h - 24 - h * Math.floor(place / 2), () => figureOf(mount)(pen, rest), 0, 1.5);
    stroke(shape(pen, [0, 0], [w, 0], [w, h], [0, h], [0, 0]), colours.gold, 3);
  },
});
const art = (name: string, mount: string): [string, KitPart][] => [1, 3, 5, 7].map((part, i) => [name + part, piece(mount, i)]);
const title = (text: string): KitPart => ({ size: [128, 40], draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 24, '#ffe9b0') });

export const parts: Record<string, KitPart> = {
  ...Object.fromEntries([...art('231ji', 'mount_1'), ...art('231maolv', 'mount_3')]),
  '137jitusongli': title('集图送礼'),
  '137jiturenwu': title('集图任务'),
};
