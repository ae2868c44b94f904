export class VectorUtil {
  static calcLength(dx: number, dy: number): number {
    return Math.sqrt(dx * dx + dy * dy); // `Math.hypot` allocates at every call
  }
  /** Without a length there is no direction: [0, 0]. */
  static calcNormalize(x: number, y: number): [x: number, y: number] {
    const length = Math.hypot(x, y) || 1;
    return [x / length, y / length];
  }
  static calcDir(x1: number, y1: number, x2: number, y2: number): [dx: number, dy: number] {
    return VectorUtil.calcNormalize(x2 - x1, y2 - y1);
  }
  /** In degrees, as the rotation of what flies that way; 0 points to the right. */
  static calcDegree(dx: number, dy: number): number {
    return (Math.atan2(dy, dx) * 180) / Math.PI;
  }
}
