const SMALL_MARKS = ['152shou', '152mo', '152xian', '152san', '152bing'];

/** pending: all but the small marks */
export class TujianUtil {
  /** A rare type has the mark of the ordinary one ten below it. */
  static getSmallTypeImg(type: number, suffix: number | string = ''): string {
    const mark = SMALL_MARKS[(type > 10 ? type - 10 : type) - 1];
    return mark ? mark + suffix : '';
  }
}
