import { toCountDownTimeStr } from '../../../common/timeTexts';

export class LianchongpicUtil {
  /** Behind the label of a button that waits. */
  static fmtTime = (seconds: number): string => `(${toCountDownTimeStr(seconds)})`;
}
