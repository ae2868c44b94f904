import { CommonGiftUI } from '../../activity/base/CommonGiftUI';
import { lettering } from '../../common/picture';
import type { Image } from '../../platform/ui/controls';
import { ExclusiveGiftCfg } from './ExclusiveGiftCfg';
import { ExclusiveGiftType, PetGiftMgr } from './PetGiftMgr';

/** Packs that the server offers for a short time. */
export class ExclusivePetGiftUI extends CommonGiftUI {
  declare typeImg: Image;

  protected override refresh(): void {
    if (PetGiftMgr.ins().isPetGiftOpen(ExclusiveGiftType.LimitTimePushGift)) super.refresh();
    else this.after(0, () => this.close()); // it may be opening just now
  }
  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    this.typeImg.source = lettering(ExclusiveGiftCfg.ins().getBiaoyuImg(this.gradeIdSel));
  }
}
