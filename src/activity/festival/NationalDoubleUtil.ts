/** Functions whose rewards an activity changes. pending: the festival's double rewards, and the bonus for players who have come back */
export class NationalDoubleUtil {
  static getAllFanbeiFuncIds(): readonly number[] {
    return [];
  }
  /** Those that bring something for these players alone. */
  static getAllZhuanshuFuncIds(): readonly number[] {
    return [];
  }
}
