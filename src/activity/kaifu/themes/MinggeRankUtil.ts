/** The mingge rank activities. pending: all */
export class MinggeRankUtil {
  /** Whether any of them runs. */
  static checkMinggeRankOpen(): boolean {
    return false;
  }
  /** The badge of a tab of their hub. */
  static subLayerId2DotType(_tab: number): number {
    return 0;
  }
}
