import type { Label } from '../platform/ui/controls';
import { COMMON_COLOUR_QUALITY, getQualityColorLCBGStr } from './uiQuality';
import { underline } from './uiTouch';

const RAINBOW = ['e30f0f', 'e05f00', 'b87900', '007b09', '0080b6', 'c010cc'];

/** Markup of a text in one colour; `text` is markup already. */
export const fontTag = (digits: string, text: string | number): string => `<font color="#${digits}">${text}</font>`;

/** Each letter in the next colour of the rainbow. */
export function getNameTextFlow(name: string): string {
  return Array.from(name, (letter, i) => fontTag(RAINBOW[i % RAINBOW.length], letter)).join('');
}
export function getNameTextFlowByQuality(name: string, quality: number): string {
  return quality === COMMON_COLOUR_QUALITY ? getNameTextFlow(name) : fontTag(getQualityColorLCBGStr(quality), name);
}

/** Writes where an item comes from, as a link. pending: the text */
export function underlineByItemId(_itemId: number, label: Label, _withPrefix = false, _withLv = false): void {
  underline(label);
}

/** Texts that were written for dark backgrounds, on light ones. pending */
export const itemTipDCBG2LCBG = (richText: string): string => richText;
export const chatMsgDCBG2LCBG = itemTipDCBG2LCBG;
