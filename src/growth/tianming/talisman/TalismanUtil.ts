/** From the lowest quality to the highest. */
const QUALITIES = ['putong', 'jingliang', 'xiyou', 'zhuoyue', 'wanmei', 'chuanshuo'];

/** pending: all but how qualities are told */
export class TalismanUtil {
  /** The key of the word for a quality. */
  static quality2Str(quality: number): string {
    return QUALITIES[quality - 1] ?? '';
  }
  /** The frame of a quality. */
  static quality2StrImgName(quality: number): string {
    return QUALITIES[quality - 1] ? `88fabaodi${QUALITIES.length + 1 - quality}` : '';
  }
}
