/** pending: all but the last floor */
export class HJXBUtil {
  /** The event's boss fights there, and everybody fights everybody. */
  static readonly HJXB_FINAL_LAYER = 10;
}
