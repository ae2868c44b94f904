/** The xiantong rank activities. pending: all */
export class XiantongRankUtil {
  /** Whether any of them runs. */
  static checkXiantongRankOpen(): boolean {
    return false;
  }
}
