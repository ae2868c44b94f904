import { hexColor } from '../../../common/uiColors';

interface Look {
  /** The ground of a cell. */
  bg: string;
  /** The colour of names: six digits. */
  colour: string;
  /** The frame in the tip. */
  frame: string;
  /** The key of the word for the quality. */
  word: string;
}
const look = (word: string, colour: string): Look => ({ bg: `65pinjie${word}`, colour, frame: `65${word}kuang`, word });
const white = look('bai', 'ffffff');
/** The looks of the qualities, from 1 on. */
const looks = [white, look('lv', '007b09'), look('lan', '0080b6'), look('zi', 'eb22f7'), look('cheng', 'e05f00'), look('hong', 'f91616')];
const lookOf = (quality: number): Look => looks[quality - 1] ?? white;

/** How the qualities of strange fires look. */
export class StrangeFireUtil {
  static getStrangeFireBg = (quality: number): string => lookOf(quality).bg;
  static getStrangeFireNameColorStrByQuality = (quality: number): string => lookOf(quality).colour;
  static getStrangeFireNameColorByQuality = (quality: number): number => hexColor(lookOf(quality).colour);
  static getQualityImg = (quality: number): string => lookOf(quality).frame;
  static getQualityWord = (quality: number): string => lookOf(quality).word;
}
