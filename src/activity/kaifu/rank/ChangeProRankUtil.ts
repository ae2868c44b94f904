/** The profession rank activities. pending: all */
export class ChangeProRankUtil {
  /** Whether any of them runs. */
  static checkChangeProRankOpen(): boolean {
    return false;
  }
}
