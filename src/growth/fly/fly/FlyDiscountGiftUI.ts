import { CommonGiftUI } from '../../../activity/base/CommonGiftUI';

/** Packs for who wants to ascend. */
export class FlyDiscountGiftUI extends CommonGiftUI {
  protected override initDetailGrp(): void {}
}
