import { toCountDownTimeStr } from '../../../common/timeTexts';

export class LianchongpicUtil {
  /** The time that a button waits, behind its label. */
  static fmtTime = (seconds: number): string => `(${toCountDownTimeStr(seconds)})`;
}
