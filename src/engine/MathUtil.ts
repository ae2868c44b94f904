import { outside } from '../platform/outside';

export class MathUtil {
  /** A whole number, both ends included. */
  static randInRange(min: number, max: number): number {
    return min + Math.floor(outside.random() * (max - min + 1));
  }
  static randInRangeFloat(min: number, max: number): number {
    return min + outside.random() * (max - min);
  }
}
