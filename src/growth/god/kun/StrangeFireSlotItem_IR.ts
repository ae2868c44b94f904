/*
 * Fills a row from the kun, site and selection mark in its data. StrangeFireUI supplies new rows
 * at each refresh, and the level and the worn fire are looked up in StrangeFireMgr whenever the
 * data changes, so the row keeps no copy of either.
 */
import { PanelRow } from '../../../app/PanelRow';
import { show } from '../../../common/item/cellParts';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { drawFire } from './FireCell';
import { StrangeFireCfg } from './StrangeFireCfg';
import { StrangeFireMgr } from './StrangeFireMgr';
import { StrangeFireSlotLabelItem_IR } from './StrangeFireSlotLabelItem_IR';

/** One of the three sites of a kun, with the fire that it holds. */
export class StrangeFireSlotItem_IR extends PanelRow<{ kunId: number; site: number; sel: boolean }> {
  declare selectImg: Image;
  /** The level of the site. */
  declare titleLabel: Label;
  declare iconImg: Image;
  declare bgImg: Image;
  /** The level of the fire. */
  declare lvLabel: Label;
  declare attrScroller: Scroller;
  private readonly attrs = new ArrayCollection<StrangeFireSlotLabelItem_IR['data']>();

  protected override onUIComplete(): void {
    this.bindList(this.attrScroller, { dp: this.attrs, ir: StrangeFireSlotLabelItem_IR, irsn: 'strangeFireSlotLabel_item' });
  }
  override dataChanged(): void {
    const { kunId, site, sel } = this.data;
    const cfg = StrangeFireCfg.ins();
    const itemId = StrangeFireMgr.ins().getFireId(kunId, site);
    // Cuts the attribute list to its unlocked head: with six attributes and an unlocked length of
    // 2, just the first two are listed.
    const unlocked = cfg.getFireAttrByFireItemId(itemId).slice(0, cfg.getFireAttrsLengthByFireItemId(itemId));
    show(sel, this.selectImg);
    this.titleLabel.text = String(StrangeFireMgr.ins().getSlotLvByKunIdAndSite(kunId, site));
    drawFire(this, itemId);
    // Comes after drawFire, so the zero is what stays in the label of an empty site.
    if (!itemId) this.lvLabel.text = '0';
    this.attrs.source = unlocked.map(([attrType, attrVal]) => ({ attrType, attrVal }));
  }
}
