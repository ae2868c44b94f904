/*
 * Draws one tab of the zero-yuan panel from its `id` and `sel`: the pack's name, a picture for
 * picked or not, and the dot.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { ZeroYuanGiftCfg } from './ZeroYuanGiftCfg';
import type { ZeroYuanTab } from './ZeroYuanUI';

/** A pack to choose from. */
export class ZeroYuanGiftItem_IR extends ItemRenderer<ZeroYuanTab> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.nameLabel.text = this.nameOf(id);
    this.tabImg.source = sel ? '60anniu041' : '60anniu040';
    this.dotImg.visible = this.isLit(id);
  }
  /**
   * Overridable like `isLit`, so a subclass can draw the same tab for other packs.
   */
  protected nameOf(id: number): string {
    return ZeroYuanGiftCfg.ins().getGiftName(id);
  }
  protected isLit(id: number): boolean {
    return DotUtil.isZeroYuanGiftDotActive(id);
  }
}
