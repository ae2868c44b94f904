/*
 * Draws three pill icons of the same size that differ only in hue, and holds the Chinese names of
 * three pills.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

const pill = (hue: number): KitPart => ({ size: [80, 80], draw: itemLike('pill', hue) });

/** With these three the true bodies are fed. */
export const parts: Record<string, KitPart> = { '328icondanyao01': pill(30), '328icondanyao02': pill(270), '328icondanyao03': pill(190) };
export const words = { gutidan: '固体丹', yanghundan: '养魂丹', huntiandan: '浑天丹' };
