/*
 * Draws two captions as pictures of 128 by 40, each text centred and given under its picture's
 * name.
 */
import { write } from '../pictures/draw';
import type { KitPart } from '../pictures/kit';

const title = (text: string): KitPart => ({ size: [128, 40], draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 24, '#ffe9b0') });

export const parts: Record<string, KitPart> = { consumerank_score: title('豪礼积分'), consumerank_shop: title('积分商城') };
