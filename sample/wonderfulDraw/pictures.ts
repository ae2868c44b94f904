/*
 * Draws the two sides of a lucky card and three chests that differ in the number given to
 * itemLike. Both sides come from card, which layers a golden rim, a coloured field and a thin
 * frame.
 */
import { box, disc, fade, fill, glow, stroke } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

/** The back and the face of a card. */
const card = (light: string, dark: string, emblem: string): KitPart => ({
  size: [96, 132],
  draw(pen, w, h) {
    fill(box(pen, 0, 0, w, h, 10), fade(pen, [0, 0, 0, h], '#ffe9b0', '#a8752c'));
    fill(box(pen, 4, 4, w - 8, h - 8, 7), fade(pen, [0, 0, w, h], light, dark));
    stroke(box(pen, 10, 10, w - 20, h - 20, 5), emblem, 1.5);
    // The face ends here; just the back gets the glowing disc and its two rings. PAPER is declared
    // further down, which works because draw runs later.
    if (light === PAPER) return;
    fill(disc(pen, w / 2, h / 2, 25), glow(pen, w / 2, h / 2, 25, '#fff6d8', emblem, dark));
    for (const radius of [25, 15]) stroke(disc(pen, w / 2, h / 2, radius), '#fff3c8', 2);
  },
});
/**
 * Doubles as the mark of the face, so a back in this colour would lose its disc.
 */
const PAPER = '#f7ecd0';
export const parts: Record<string, KitPart> = {
  lucky_card_back: card('#a8412f', '#5a1626', '#f0c060'),
  lucky_box_1: { size: [100, 100], draw: itemLike('chest', 205) },
  lucky_box_2: { size: [100, 100], draw: itemLike('chest', 285) },
  lucky_box_3: { size: [100, 100], draw: itemLike('chest', 45) },
  lucky_card_face: card(PAPER, '#ead9b2', '#c9a45a'),
};
export const words = { jinjiebaoji_mount: '坐骑进阶', jinjiebaoji_wing: '羽翼进阶', gift_worth288: '价值288元宝', gift_worth980: '价值980元宝' };
