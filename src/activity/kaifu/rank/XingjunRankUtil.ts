/** The xingjun rank activities. pending: all */
export class XingjunRankUtil {
  /** Whether any of them runs. */
  static checkRankOpen(): boolean {
    return false;
  }
}
