export class GuideUtil {
  /** One key for each pair. */
  static calcCompId = (a: number, b: number): string => `${a}_${b}`;
}
