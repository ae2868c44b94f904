/*
 * Reuses the detail panel for a xiantong given by its data, with level and star falling back to 1.
 * The getters replace the places where the base class gets its star, attributes and capacity, so
 * the capacity is reckoned from the base attributes alone.
 */
import { show } from '../../../common/item/cellParts';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { type ShownXiantong, XiantongDetailUI } from '../XiantongDetailUI';

/** A xiantong as it was described, whether the player owns it or not. */
export class XiantongDetailTipUI extends XiantongDetailUI {
  /** As it comes. */
  static getXiantongCfgDetailTipData(typeId: number): ShownXiantong {
    return { typeId, lv: 1, star: 1 };
  }

  protected override get star(): number {
    return this.data.star ?? 1;
  }
  protected override get attrPairs(): AttrPair[] {
    return this.baseAttrs;
  }
  protected override get fc(): number {
    return fcOfEach(this.attrPairs);
  }
  protected override refreshAttr(): void {
    super.refreshAttr();
    // Follows the base method so that these values have the last word.
    this.lvLabel.text = String(this.data.lv ?? 1);
    show(true, this.lvGrp);
    show(false, this.inactImg);
  }
}
