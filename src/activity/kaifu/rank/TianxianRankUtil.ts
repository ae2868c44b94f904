/** The tianxian rank activities. pending: all */
export class TianxianRankUtil {
  /** Whether any of them runs. */
  static checkRankOpen(): boolean {
    return false;
  }
}
