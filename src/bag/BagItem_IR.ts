import * as Panel from '../ids/panels';
import { type Group, type Image, ItemRenderer, type Label } from '../platform/ui/controls';
import { RoleMgr } from '../role/RoleMgr';
import { openPanel } from '../common/openPanel';
import { GlobalUtil } from '../common/GlobalUtil';
import { BagCfg } from '../common/item/BagCfg';
import { BagUtil } from '../common/item/BagUtil';
import { sparkle } from '../common/item/cellParts';
import { EquipSrc_StrangeFire } from '../common/item/equipSrc';
import * as Type from '../common/item/itemTypes';
import type { BagItem, ItemParts } from '../common/item/records';
import { initBagItem1, initBagMagicRingItem, initBagPetExcNeidanItem } from '../common/item/uiItemCell';
import { loadCommonItemTip } from '../common/item/uiItemTip';

/** Gifts that sparkle until they are opened. */
const SPARKLING: readonly number[] = [Type.ItemType_FirstRechargeGift, Type.ItemType_FirstRechargeGift2, Type.ItemType_SparklingGift];

/** Opens the panel in which the item is used, or else its tip. */
function openEntry(item: BagItem): void {
  const { itemId, equipSrc } = item;
  const globals = GlobalUtil.ins();
  if (itemId === globals.getValue('rename_card_item_id')) openPanel(Panel.Panel_RoleRenameUI);
  else if (itemId === globals.getValue('changecareer_card_item_id')) openCareerChange();
  else if (BagCfg.ins().getItemType(itemId) === Type.ItemType_PetExcNeidan) openPanel(Panel.Panel_PetExcNeidanTipUI, { itemId, isInBag: true });
  else if (equipSrc === EquipSrc_StrangeFire) openPanel(Panel.Panel_StrangeFireTipUI, { itemId });
  else if (BagUtil.isGiftByItemId(itemId) || BagUtil.canItemDecompose(itemId)) openPanel(Panel.Panel_ItemTipUI_Bag, { itemId });
  else loadCommonItemTip(itemId, item);
}
function openCareerChange(): void {
  openPanel(RoleMgr.ins().hasChangeProfession() ? Panel.Panel_ChangeCareerAgainUI : Panel.Panel_ChangeCareerNewUI);
}

/** An item of the main bag. */
export class BagItem_IR extends ItemRenderer<BagItem> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare particleGrp: Group;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    this.iconImg.aett(() => openEntry(this.data));
  }

  override dataChanged(): void {
    const { itemId } = this.data;
    const itemType = BagCfg.ins().getItemType(itemId);
    this.draw(itemType, BagCfg.ins().getItemQuality(itemId));
    this.dotImg.visible = BagUtil.hasGiftDotByItemId(itemId) || BagUtil.canItemDecompose(itemId) || itemType === Type.ItemType_Roast;
    sparkle(this.particleGrp, SPARKLING.includes(itemType) ? 'UI_114' : '', { dy: -12.5, scale: 0.85 });
  }
  private draw(itemType: number, quality: number): void {
    if (Type.isMagicRingItem(itemType)) initBagMagicRingItem(this, quality);
    else if (itemType === Type.ItemType_PetExcNeidan) initBagPetExcNeidanItem(this, quality);
    else initBagItem1(this, quality);
  }
}
