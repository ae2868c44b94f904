/** The fly rank activities. pending: all */
export class FlyRankUtil {
  /** Whether any of them runs. */
  static checkRankOpen(): boolean {
    return false;
  }
}
