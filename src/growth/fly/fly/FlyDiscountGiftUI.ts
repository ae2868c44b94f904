import { CommonGiftUI } from '../../../activity/base/CommonGiftUI';

/** Sells packs for players who want to ascend. */
export class FlyDiscountGiftUI extends CommonGiftUI {
  protected override initDetailGrp(): void {}
}
