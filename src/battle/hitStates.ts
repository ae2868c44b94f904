/** What a hit or a change of hit points looks like. */
export enum HitState {
  Plain = 1,
  Crit = 2,
  Dodged = 3,
  /** Healing, drained life. */
  Gain = 4,
  Hit5 = 5,
  /** A loss or a gain, by its sign. */
  Change6 = 6,
  Soul = 7,
  /** Nothing is drawn. */
  Silent = 8,
  Xian = 9,
  Other = 10,
  Drain = 11,
  Magic = 12,
  Hit13 = 13,
  Hit14 = 14,
  /** As a change by a passive skill it shows 1.1 s late. */
  Delayed = 15,
  Change16 = 16,
  Gain17 = 17,
}
