import { Mingge_Golden, Mingge_Ordinary } from '../growth/magic/mingge/MinggeBagMgr';
import { XiantongMijiCfg } from '../growth/xiantong/miji/XiantongMijiCfg';
import { XiantongYuhunCfg } from '../growth/xiantong/yuhun/XiantongYuhunCfg';
import * as Panel from '../ids/panels';
import { type Group, type Image, ItemRenderer, type Label } from '../platform/ui/controls';
import { openPanel } from '../common/openPanel';
import { getQualityColorLCBG } from '../common/uiQuality';
import { BagCfg } from '../common/item/BagCfg';
import { resetFrame, show, write } from '../common/item/cellParts';
import { EquipSrc_Miji, EquipSrc_Mingge, EquipSrc_Yuhun } from '../common/item/equipSrc';
import type { BagItem, ItemParts } from '../common/item/records';
import { initBagXiantongMijiItem, initBagXiantongYuhunItem } from '../common/item/uiAuxCell';
import { initBagArmourGemItem, initBagItem1 } from '../common/item/uiItemCell';
import { loadCommonItemTip } from '../common/item/uiItemTip';
import { initBagMinggeItem } from '../common/item/uiMinggeCell';

/** Cells of the bags beside the main one. */
abstract class CompanionRow<T> extends ItemRenderer<T> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp?: Group;
  declare nameLabel: Label;
  declare cntLabel: Label;

  protected abstract openTip(): void;
  protected override onUIComplete(): void {
    this.iconImg.aett(() => this.openTip());
  }
}

/** A book or soul jade of the child companions, or one of their things from the main bag. */
export class BagXiantongItem_IR extends CompanionRow<BagItem> {
  declare lvLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    write(this.lvLabel, `+${this.data.lv}`);
    show(false, this.lvLabel, this.dotImg);
    const quality = this.drawItem();
    this.nameLabel.textColor = getQualityColorLCBG(quality);
  }
  /** Gives back the quality. */
  private drawItem(): number {
    const { itemId, equipSrc, lv } = this.data;
    if (equipSrc !== EquipSrc_Miji && equipSrc !== EquipSrc_Yuhun) {
      const quality = BagCfg.ins().getItemQuality(itemId);
      initBagItem1(this, quality);
      return quality;
    }
    show(lv !== 0, this.lvLabel);
    write(this.cntLabel, '');
    if (equipSrc === EquipSrc_Miji) initBagXiantongMijiItem(this, itemId);
    else initBagXiantongYuhunItem(this, itemId);
    return equipSrc === EquipSrc_Miji ? XiantongMijiCfg.ins().getMijiQuality(itemId) : XiantongYuhunCfg.ins().getYuhunQuality(itemId);
  }
  protected openTip(): void {
    const { id, itemId, equipSrc } = this.data;
    if (equipSrc === EquipSrc_Miji) openPanel(Panel.Panel_XiantongMijiTipUI, { bookUId: id });
    else if (equipSrc === EquipSrc_Yuhun) openPanel(Panel.Panel_XiantongYuhunTipUI, { yuhunUId: id });
    else loadCommonItemTip(itemId);
  }
}

export interface MinggeEntry {
  item: BagItem;
  count: number;
}
export class BagMinggeItem_IR extends CompanionRow<MinggeEntry> {
  override dataChanged(): void {
    resetFrame(this);
    initBagMinggeItem(this, this.data.item, this.data.count);
  }
  protected openTip(): void {
    const { item, count } = this.data;
    const minggeType = item.equipSrc === EquipSrc_Mingge ? Mingge_Ordinary : Mingge_Golden;
    const minggeItem = { itemId: item.itemId, lv: item.lv, minggeType, count, id: item.id };
    openPanel(Panel.Panel_MinggeTipUI, { minggeItem });
  }
}

export class ArmourGemItem2_IR extends CompanionRow<BagItem> {
  override dataChanged(): void {
    initBagArmourGemItem(this, BagCfg.ins().getItemQuality(this.data.itemId));
  }
  protected openTip(): void {
    openPanel(Panel.Panel_ArmourGemTipUI, { itemId: this.data.itemId });
  }
}
