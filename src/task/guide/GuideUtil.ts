export class GuideUtil {
  /** The key of a pair of numbers. */
  static calcCompId = (a: number, b: number): string => `${a}_${b}`;
}
