/** The mingge rank activities. pending: all */
export class MinggeRankUtil {
  /** Whether any of them runs. */
  static checkMinggeRankOpen(): boolean {
    return false;
  }
}
