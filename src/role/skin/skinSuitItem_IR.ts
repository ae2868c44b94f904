import { type Image, ItemRenderer } from '../../platform/ui/controls';
import { SkinSuitGongmingCfg } from './SkinSuitGongmingCfg';

export interface SuitItemData {
  id: number;
  sel: boolean;
}

export class skinSuitItem_IR extends ItemRenderer<SuitItemData> {
  declare iconImg: Image;
  declare selImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    this.iconImg.source = SkinSuitGongmingCfg.ins().getIconUrl(this.data.id);
    this.selImg.visible = this.data.sel;
    this.dotImg.visible = false;
  }
}
