/*
 * Draws one typed reward in a cell and opens the fitting tip when its icon is tapped. The drawing
 * is static, so that a cell outside a list can share it with the renderer.
 */
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { Panel_ItemTipUI } from '../../ids/panels';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { openPanel } from '../openPanel';
import { write } from './cellParts';
import { Reward_AuxEquip, Reward_Equip, Reward_Item } from './itemTypes';
import type { ItemCellLike, ItemParts, TypedReward } from './records';
import { loadCommonWinRewardItemTip } from './uiItemTip';
import { initWinRewardItem1 } from './uiTypedReward';

/** What a fight or an event gives: items, money and pieces in one list. */
export class CommonRewardItem3_IR extends ItemRenderer<TypedReward> implements ItemParts {
  /**
   * `declare` emits no field, so nothing here can reset a part that the base class has set.
   */
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;

  /** For cells that are in no list. */
  static refreshRewardItem(cell: ItemCellLike, reward: TypedReward): void {
    const { itemId, count = 1, equipSrc = 0 } = reward.data;
    initWinRewardItem1(cell, reward);
    // Items show a count from 2 up; a single item or a role piece gets an empty text, which also
    // wipes an earlier count.
    if (reward.type !== Reward_AuxEquip) return write(cell.cntLabel, reward.type !== Reward_Equip && count > 1 ? count : '');
    const typeName = AuxMgr.ins().getCfg(equipSrc)?.getEquipmentTypeName(itemId);
    if (typeName) write(cell.nameLabel, typeName);
  }

  protected override onUIComplete(): void {
    // Bound once; the tap reads the data of that moment, so a renderer given new data opens the
    // right tip.
    this.iconImg.aett(() => this.openTip());
  }
  override dataChanged(): void {
    CommonRewardItem3_IR.refreshRewardItem(this, this.data);
  }
  private openTip(): void {
    const { type, data } = this.data;
    // Types up to Reward_Item need only the item id. Pieces pass the whole reward on, and other
    // types open nothing.
    if (type <= Reward_Item) openPanel(Panel_ItemTipUI, { itemId: data.itemId });
    else if (type === Reward_Equip || type === Reward_AuxEquip) loadCommonWinRewardItemTip(this.data);
  }
}
