import { clamp } from '../platform/math';
import { hexColor } from './uiColors';

/** Frame, base and name colours of one quality. Each family of things has a list of them. */
interface Shade {
  frame: string;
  base: string;
  /** Name colours on light and on dark backgrounds. */
  light: string;
  dark: string;
}
const shade = (hue: string, light: string, dark: string): Shade => ({ frame: `65${hue}kuang`, base: `65${hue}di`, light, dark });

const white = shade('bai', '4f4d4d', 'ffffff');
const green = shade('lv', '006e08', '4be155');
const blue = shade('lan', '00629b', '3fc3ff');
const purple = shade('zi', '9612ad', 'f27bff');
const orange = shade('cheng', 'ad4500', 'ff9c38');
const red = shade('hong', 'c00d0d', 'ff5a4d');
const gold = shade('huang', '855a00', 'ffd83d');
const awakened: Shade = { ...gold, light: 'b03000', dark: 'ffb52e' };
const flying: Shade = { ...gold, light: '006b68', dark: '52f0e6' };

/** Qualities 1 to 7 of items; the special ones follow. */
const items = [white, green, blue, purple, orange, red, gold, awakened, flying, red];
export const GODEQUIP_QUALITY = 6;
export const GOLDEQUIP_QUALITY = 7;
export const AWAKEGOLDEQUIP_QUALITY = 8;
export const FLYEQUIP_QUALITY = 9;
/** The many-coloured top quality: an animated frame in place of the frame image. */
export const COMMON_COLOUR_QUALITY = 10;
/** Animated frames, which are also their names in a cell. */
export const DEF_PET_COLOUR_MC = 'UI_115';
export const DEF_FLY_EQUIP_MC = 'UI_180';
export const GOD_EQUIP_PARTICLE = 'UI_122';

const mingge = [green, blue, purple, orange, red, gold];
/** The last is the many-coloured one, whose names change from letter to letter. */
const rings = [green, blue, purple, orange, red, gold, flying];
const partners = [green, blue, purple, orange, red, gold, red];

/** A quality outside the list takes the nearest one; a missing quality takes the first. */
const pick = (palette: readonly Shade[], quality: number): Shade => palette[clamp(Math.trunc(quality) || 1, 1, palette.length) - 1];

export const getQualityImg = (quality: number): string => pick(items, quality).frame;
export const getQualityBaseImg = (quality: number): string => pick(items, quality).base;
export const getQualityImg2 = (quality: number): string => `${pick(items, quality).frame}2`;
export const getQualityColorLCBGStr = (quality: number): string => pick(items, quality).light;
export const getQualityColorDCBGStr = (quality: number): string => pick(items, quality).dark;
export const getQualityColorLCBG = (quality: number): number => hexColor(getQualityColorLCBGStr(quality));
export const getQualityColorDCBG = (quality: number): number => hexColor(getQualityColorDCBGStr(quality));
export const getQualityTipColorStr = getQualityColorDCBGStr;
/** For names on painted backgrounds; labels take it through `toColor`. */
export const getQualityColorDPBGStr = getQualityColorDCBGStr;

export const getAwakeQualityImg = (): string => awakened.frame;
export const getAwakeQualityBaseImg = (): string => awakened.base;
export const getAwakeQualityColorLCBG = (): number => hexColor(awakened.light);
export const getAwakeQualityColorDCBG = (): number => hexColor(awakened.dark);
export const getAwakeQualityColorDCBGStr = (): string => awakened.dark;

export const getMinggeQualityBgImg = (quality: number): string => pick(mingge, quality).frame;
export const getMinggeQualityBaseImg = (quality: number): string => pick(mingge, quality).base;
export const getMinggeQualityColorLCBG = (quality: number): number => hexColor(pick(mingge, quality).light);
export const getMinggeQualityColorDCBG = (quality: number): number => hexColor(pick(mingge, quality).dark);
export const getMinggeQualityColorLCBGStr = (quality: number): string => pick(mingge, quality).light;

export const getMagicRingQualityImg = (quality: number): string => pick(rings, quality).frame;
export const getMagicQualityBaseImg = (quality: number): string => pick(rings, quality).base;
export const getMagicRingQualityColor2Str = (quality: number, darkBg = false): string => pick(rings, quality)[darkBg ? 'dark' : 'light'];

export const getPartnerQualityImg = (quality: number): string => pick(partners, quality).frame;
export const getPartnerQualityBaseImg = (quality: number): string => pick(partners, quality).base;
export const getPartnerQualityColor2 = (quality: number): number => hexColor(pick(partners, quality).light);
export const getPartnerQualityColor2Str = (quality: number): string => pick(partners, quality).light;
export const getPetQualityColorLCBGStr = (quality: number): string => pick(partners, quality).light;
export const getPetQualityColorDCBG = (quality: number): number => hexColor(pick(partners, quality).dark);
export const getXiantongQualityColorDPBGStr = getQualityColorDCBGStr;
export const getStrangeFireQualityColorLCBG = getPartnerQualityColor2Str;

/** Label colours come as numbers or as the six digits of a font tag. */
export const toColor = (value: number | string): number => (typeof value === 'number' ? value : hexColor(value.replace('#', '')));

/** One family's palette, for what draws any kind of cell. */
export interface Palette {
  frame(quality: number): string;
  base(quality: number): string;
  light(quality: number): number;
  dark(quality: number): number;
}
export const itemPalette: Palette = {
  frame: getQualityImg,
  base: getQualityBaseImg,
  light: getQualityColorLCBG,
  dark: getQualityColorDCBG,
};
export const minggePalette: Palette = {
  frame: getMinggeQualityBgImg,
  base: getMinggeQualityBaseImg,
  light: getMinggeQualityColorLCBG,
  dark: getMinggeQualityColorDCBG,
};
export const ringPalette: Palette = {
  frame: getMagicRingQualityImg,
  base: getMagicQualityBaseImg,
  light: (quality) => hexColor(getMagicRingQualityColor2Str(quality)),
  dark: (quality) => hexColor(getMagicRingQualityColor2Str(quality, true)),
};
/** In cells, awakened gold keeps its light-background name colour on dark backgrounds too. */
export const awakePalette: Palette = {
  frame: getAwakeQualityImg,
  base: getAwakeQualityBaseImg,
  light: getAwakeQualityColorLCBG,
  dark: getAwakeQualityColorLCBG,
};
