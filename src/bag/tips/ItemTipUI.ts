/*
 * Shows one item with its icon, name, description and, for most kinds, the number held. The item
 * type steers everything: which bag is counted, whether the count appears, and whether the item is
 * drawn as a mingge or by the shared helper. The tip is filled once on opening and does not listen
 * for bag changes.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { XianTongBagMgr } from '../../growth/xiantong/XianTongBagMgr';
import { MinggeBagMgr } from '../../growth/magic/mingge/MinggeBagMgr';
import { MinggeCfg } from '../../growth/magic/mingge/MinggeCfg';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { growTip } from '../../common/tip/growTip';
import { getMinggeQualityColorDCBG } from '../../common/uiQuality';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import type { ItemCell } from '../../common/item/ItemCell';
import * as Type from '../../common/item/itemTypes';
import { initRewardMinggeItem } from '../../common/item/uiMinggeCell';
import { showItemInTip } from './tipParts';

/** Currencies come first in the table. */
const LAST_CURRENCY = 100;

function held(itemId: number, itemType: number): number {
  // These kinds are counted by another manager, so asking BagMgr for them would look in the wrong
  // place.
  if (itemType === Type.ItemType_Miji || itemType === Type.ItemType_Yuhun) return XianTongBagMgr.ins().getItemCountByItemId(itemId);
  if (Type.isMinggeItem(itemType)) return MinggeBagMgr.ins().getBagUnequipedMinggeCount(itemType, itemId);
  return BagMgr.ins().getItemCountByItemId(itemId);
}
function minggeQuality(itemId: number, itemType: number): number {
  // A golden mingge has a quality under its own number. Others take that of their first reward,
  // and an item without rewards looks up 0 instead of failing.
  if (itemType === Type.ItemType_GoldenMingge) return MinggeCfg.ins().getGoldenQuality(itemId);
  return MinggeCfg.ins().getQuality(BagCfg.ins().getFirstReward(itemId)?.[0] ?? 0);
}

/** What an item is, and how many the player has. */
export class ItemTipUI extends PanelUILayer<{ itemId: number }> {
  readonly pskinName = 'itemTipUISkin';
  declare frmImg: Image;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countGrp: Group;
  declare countLabel: Label;
  declare descLabel: Label;

  static getTipData(itemId: number): { itemId: number } {
    return { itemId };
  }

  protected override initCommon(): void {
    const { itemId } = this.data;
    const itemType = BagCfg.ins().getItemType(itemId);
    this.closesOnTap(this);
    // Item 100 hides the count and 101 shows it, unless its type is the uncounted one.
    this.countGrp.visible = itemType !== Type.ItemType_Uncounted && itemId > LAST_CURRENCY;
    this.countLabel.text = String(held(itemId, itemType));
    // Mingge items need their own cell and their own colour scale, so they bypass showItemInTip
    // and set the name here. The description below is shared by both ways.
    if (Type.isMinggeItem(itemType)) this.showMingge(itemId, itemType);
    else showItemInTip(this, itemId);
    growTip(this.frmImg, this.descLabel, BagCfg.ins().getItemDesc(itemId));
  }
  private showMingge(itemId: number, itemType: number): void {
    initRewardMinggeItem(this.itemComp, itemId, 1);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = getMinggeQualityColorDCBG(minggeQuality(itemId, itemType));
  }
}
