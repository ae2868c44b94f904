/*
 * Draws a spare piece that can be chosen and reports the tap through the `pick` of its record. The
 * row does not know what the choice leads to; whoever builds the record decides that.
 */
import { PanelRow } from '../../../app/PanelRow';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import type { Label } from '../../../platform/ui/controls';
import type { Equipment } from '../../../role/equip/EquipmentBag';
import { GodEquipCfg } from './GodEquipCfg';
import { pieceName } from './godEquipTexts';

export interface Material {
  piece: Equipment;
  pick(): void;
}

/** A spare piece; a tap chooses it. */
export class GodEquipMaterialItem_IR extends PanelRow<Material> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;

  protected override onUIComplete(): void {
    // `data` is read at the tap and not at the binding, so a row that has been given another
    // record calls the right `pick`.
    this.bindTap(this, () => this.data.pick());
  }
  override dataChanged(): void {
    const part = GodEquipCfg.ins().getType(this.data.piece.itemId);
    // The record carries no level, so the part comes from the item id and the level is the first
    // of that part.
    const lv = GodEquipCfg.ins().getMinLv(part);
    UIUtil.initGodEquipItem(this.itemComp, part, lv);
    this.nameLabel.text = pieceName(part, lv);
  }
}
