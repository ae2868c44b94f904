import { DotUtil } from '../../app/dot/DotUtil';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { ZeroYuanGiftCfg } from './ZeroYuanGiftCfg';

export interface ZeroYuanTab {
  id: number;
  sel: boolean;
}

/** A pack to choose from. */
export class ZeroYuanGiftItem_IR extends ItemRenderer<ZeroYuanTab> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.nameLabel.text = ZeroYuanGiftCfg.ins().getGiftName(id);
    this.tabImg.source = sel ? '60anniu041' : '60anniu040';
    this.dotImg.visible = DotUtil.isZeroYuanGiftDotActive(id);
  }
}
