/** Keys of effects that both modules show. */
export class BaseCnst {
  /** The finger that points at what is to be tapped. */
  static readonly FINGER_CLICK_RESKEY = 'UI_finger_click';
}
