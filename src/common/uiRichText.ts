import { SysFuncSkipCfg } from '../app/sys/SysFuncSkipCfg';
import { escapeText } from '../platform/text/markup';
import type { Label } from '../platform/ui/controls';
import { BagCfg } from './item/BagCfg';
import { COMMON_COLOUR_QUALITY, getQualityColorDCBGStr, getQualityColorLCBGStr } from './uiQuality';
import { underline } from './uiTouch';

/** Markup of a text in one colour; the text is markup itself. */
export const fontTag = (digits: string, text: string | number): string => `<font color="#${digits}">${text}</font>`;

/** The qualities whose colours the many-coloured one takes, letter by letter. */
const COLOURFUL = [3, 1, 6, 4, 5, 7, 2];
/** A plain name in many colours. */
export function getNameTextFlow(name: string, darkBg = false): string {
  const colours = COLOURFUL.map(darkBg ? getQualityColorDCBGStr : getQualityColorLCBGStr);
  return Array.from(name, (letter, at) => fontTag(colours[at % colours.length], escapeText(letter))).join('');
}
export function getNameTextFlowByQuality(name: string, quality: number): string {
  return quality === COMMON_COLOUR_QUALITY ? getNameTextFlow(name) : fontTag(getQualityColorLCBGStr(quality), escapeText(name));
}

/** Writes where an item comes from, as a link if a way leads there; the caller binds the tap. */
export function underlineByItemId(itemId: number, label: Label, asLink = true, pressFeedback = true): void {
  const [source] = BagCfg.ins().getItemSrc(itemId);
  label.text = SysFuncSkipCfg.ins().getSysDesc(source);
  if (asLink && SysFuncSkipCfg.ins().getIsSkip(source)) underline(label, pressFeedback);
  else label.underline = false; // the item before it may have had a way
}

/** Colours of texts that were written for dark backgrounds, on light ones. */
const onLight = new Map(Array.from({ length: 9 }, (_, i) => [getQualityColorDCBGStr(i + 1), getQualityColorLCBGStr(i + 1)]));
export function itemTipDCBG2LCBG(richText: string): string {
  const lighten = (all: string, digits: string): string => (onLight.has(digits.toLowerCase()) ? `#${onLight.get(digits.toLowerCase())}` : all);
  return richText.replace(/<[^<>]*>/g, (tag) => tag.replace(/#([0-9a-f]{6})\b/gi, lighten)); // words stay as they are
}
export const chatMsgDCBG2LCBG = itemTipDCBG2LCBG;
