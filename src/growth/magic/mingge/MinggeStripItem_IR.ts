/*
 * Draws the golden mingge in the strips of the composing and the awakening page. Both kinds of
 * cell go through draw, which handles the picture, the empty state, the selection and the dot;
 * they differ in where the mingge comes from and in which check of MinggeUtil lights the dot.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemRecord } from '../../../common/item/records';
import { type Group, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { MinggeBagMgr } from './MinggeBagMgr';
import { type MinggeParts, showMingge } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { MinggeUtil } from './MinggeUtil';

/** A golden mingge in a strip to choose from. */
abstract class MinggeStripItem_IR<T extends { sel: boolean }> extends ItemRenderer<T> implements MinggeParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;
  declare starGrp: Group;
  declare starLabel: Label;
  declare nothingLabel: Label;

  /**
   * Without a mingge the cell shows nothingLabel. The selection frame comes from the data, so it
   * appears on empty cells too.
   */
  protected draw(mingge: ItemRecord | undefined, isLit: boolean): void {
    showMingge(this, mingge);
    show(!mingge, this.nothingLabel);
    show(this.data.sel, this.selImg);
    show(isLit, this.dotImg);
  }
}

/** One that can be made. */
export class MinggeComposeItem_IR extends MinggeStripItem_IR<{ itemId: number; sel: boolean }> {
  override dataChanged(): void {
    const { itemId } = this.data;
    const cfg = MinggeCfg.ins();
    // This mingge isn't owned yet, so a record at level 1 is made up for drawing.
    this.draw({ itemId, lv: 1 }, MinggeUtil.isComposeDotActive(cfg.getGoldenType(itemId)));
    // Set after draw, so that this text stands whatever showMingge does with the label.
    this.nameLabel.text = `${cfg.getGoldenName(itemId)}Lv.1`;
  }
}

/** One that is worn, by its id in the bag; 0 where another could be. */
export class MinggeAwakeItem_IR extends MinggeStripItem_IR<{ id: number; sel: boolean }> {
  override dataChanged(): void {
    const mingge = MinggeBagMgr.ins().getItemById(this.data.id);
    // The dot needs a mingge that is found in the bag; an empty cell never lights.
    this.draw(mingge, !!mingge && MinggeUtil.isAwakeDotActive(mingge));
    show(false, this.nameLabel);
  }
}
