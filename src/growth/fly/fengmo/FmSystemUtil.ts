/*
 * Turns a quality into the colour and frame image of a hunyu.
 */
import { hexColor } from '../../../common/uiColors';

const LOOKS = [
  ['ffffff', '65pinjiebai'],
  ['007b09', '65pinjielv'],
  ['0080b6', '65pinjielan'],
  ['eb22f7', '65pinjiezi'],
  ['e05f00', '65pinjiecheng'],
  ['f91616', '65pinjiehong'],
] as const;
const NO_QUALITY = ['ffffff', '65wupinzhidi'] as const;
/**
 * Qualities count from 1, so 1 takes the first look and 6 the last. Outside that range, as with 0
 * for an unknown hunyu, NO_QUALITY is used.
 */
const look = (quality: number): readonly [colour: string, frame: string] => LOOKS[quality - 1] ?? NO_QUALITY;

/** How hunyu look, by their quality. */
export class FmSystemUtil {
  static getHunyuNameColorByQuality(quality: number): number {
    return hexColor(look(quality)[0]);
  }
  static getHunyuNameColorStrByQuality(quality: number): string {
    return look(quality)[0];
  }
  static getHUnyuBaseImgByQuality(quality: number): string {
    return look(quality)[1];
  }
}
