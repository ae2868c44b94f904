import { DotMgr } from '../../app/dot/DotMgr';
import { type Button, type Image, ItemRenderer } from '../../platform/ui/controls';

export interface MysteryShopBtn {
  /** Whether the button can be tapped: not that of the tab which is shown. */
  btnEnable: boolean;
  btnName: string;
  dotType?: number;
}

/** A tab's button; the list hears the tap. */
export class MysteryShopBtnItem_IR extends ItemRenderer<MysteryShopBtn> {
  declare tabBtn: Button;
  declare dotImg: Image;

  override dataChanged(): void {
    const { btnEnable, btnName, dotType } = this.data;
    this.tabBtn.label = btnName;
    this.tabBtn.enabled = btnEnable;
    this.dotImg.visible = !!dotType && DotMgr.ins().isDotActive(dotType);
  }
}
