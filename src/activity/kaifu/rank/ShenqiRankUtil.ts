/** The shenqi rank activities. pending: all */
export class ShenqiRankUtil {
  /** Whether any of them runs. */
  static checkShenqiRankOpen2(): boolean {
    return false;
  }
}
