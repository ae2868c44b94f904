/*
 * Shows one item with its icon, name and quality pictures, above the list of places where it can
 * be got. initCommon binds the list once to a collection that lives as long as the panel, and
 * draws the item; refresh then only swaps the collection's contents. The rows never reach for the
 * panel: each gets its source, the item id and a callback.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ArrayCollection, type Image, type Label, type List } from '../../platform/ui/controls';
import { BagCfg } from '../item/BagCfg';
import * as UIUtil from '../UIUtil';
import { type SourceEntry, ItemSrcItem_IR } from './ItemSrcItem_IR';

/** Where an item can be got, and the way there. The item table names the sources, whichever `itemSrcType` the opener gives. */
export class ItemSrcLongUI extends PanelUILayer<{ itemId: number; itemSrcType?: number }> {
  readonly pskinName: string = 'itemSrcLongUISkin';
  declare bgComp?: BgComp;
  declare iconImg: Image;
  declare nameLabel: Label;
  declare bgImg: Image;
  declare baseImg: Image;
  declare srcList: List<SourceEntry>;
  declare noSrcLabel?: Label;
  private readonly sources = new ArrayCollection<SourceEntry>();

  protected override initCommon(): void {
    const { itemId } = this.data;
    this.bindFrame(this.bgComp);
    this.iconImg.aett(() => UIUtil.loadCommonItemTip(itemId));
    this.bindList(this.srcList, { dp: this.sources, ir: ItemSrcItem_IR, irsn: 'itemsrc_item01' });
    this.showItem(itemId);
  }
  private showItem(itemId: number): void {
    const cfg = BagCfg.ins();
    const quality = cfg.getItemQuality(itemId);
    this.iconImg.source = cfg.getItemIconUrl(itemId);
    this.nameLabel.text = cfg.getItemName(itemId);
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(quality);
    this.bgImg.source = UIUtil.getQualityImg(quality);
    this.baseImg.source = UIUtil.getQualityBaseImg(quality);
  }
  protected override refresh(): void {
    const { itemId } = this.data;
    const sources = BagCfg.ins().getItemSrc(itemId);
    // The callback lets a row close this panel when the player sets off, without knowing which
    // panel holds it.
    this.sources.source = sources.map((source) => ({ source, itemId, onGo: () => this.close() }));
    // The label is optional in the skin, hence the guard. It shows only for an item with zero
    // sources.
    if (this.noSrcLabel) this.noSrcLabel.visible = !sources.length;
  }
}
