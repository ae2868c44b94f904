export class RectUtil {
  /** Each as left, top, right, bottom. Two that only touch do not overlap. */
  static isIntersect(
    left1: number,
    top1: number,
    right1: number,
    bottom1: number,
    left2: number,
    top2: number,
    right2: number,
    bottom2: number,
  ): boolean {
    return left1 < right2 && left2 < right1 && top1 < bottom2 && top2 < bottom1;
  }
}
