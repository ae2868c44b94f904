import { CommonGiftUI } from '../../../activity/base/CommonGiftUI';
import { CommonGiftCfg } from '../../../shop/gift/CommonGiftCfg';

/** Packs for who wants to ascend. */
export class FlyDiscountGiftUI extends CommonGiftUI {
  protected override initDetailGrp(): void {}

  protected override refreshDetailGrp(): void {
    if (this.priceImg) this.priceImg.source = CommonGiftCfg.ins().getWorthImage(this.gradeIdSel, this.activityId);
  }
}
