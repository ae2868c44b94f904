/*
 * Draws one skin in a list. Subclasses only tell the type; the skin line found for it answers
 * whether the skin is active, worn or marked with a badge, so the cell needs no knowledge of the
 * owning system.
 */
import { BagCfg } from '../../common/item/BagCfg';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { skinLine } from './SkinLine';

const ACTIVE = { textColor: 0x734c36, lamp: '75dianliang', bg: '75biaoqian010' };
const LOCKED = { textColor: 0x727272, lamp: '75weidianliang', bg: '75biaoqian011' };

/** One skin of a list, whichever system owns it. */
export abstract class SkinCell<Item extends { id: number; sel: boolean }> extends ItemRenderer<Item> {
  declare bgImg: Image;
  declare lampImg: Image;
  declare nameLabel: Label;
  declare huanhuaImg: Image;
  declare selImg: Image;
  declare dotImg: Image;
  /** The icon of the item that activates the skin. */
  declare itemImg?: Image;

  /**
   * Asked again at each redraw, so it may depend on the data of the cell.
   */
  protected abstract get firstType(): number;

  override dataChanged(): void {
    const { id, sel } = this.data;
    const line = skinLine(this.firstType);
    const look = line.isActive(id) ? ACTIVE : LOCKED;
    this.nameLabel.text = line.cfg.getSkinName(id);
    this.nameLabel.textColor = look.textColor;
    this.lampImg.source = look.lamp;
    this.bgImg.source = look.bg;
    this.huanhuaImg.visible = line.isWorn(id);
    this.selImg.visible = sel;
    this.dotImg.visible = line.isLit(id);
    // Skins that levels unlock have no item, and the icon is emptied for them.
    if (this.itemImg) this.itemImg.source = line.needsItem ? BagCfg.ins().getItemIconUrl(line.cfg.getSkinItemId(id)) : '';
  }
}
