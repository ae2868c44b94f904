import { SN } from '../../boot/SN';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';

/** 0 stands for the items of the shop, anything else for equipment of that level. */
export interface LvEntry {
  shopId: number;
  id: number;
  sel: boolean;
}
/** The colours of the label: on the gold button of the chosen entry, and on the green one of others. */
export const CHOICE_COLORS = { selected: 0x5b3208, other: 0xf4fff9 };
const SIZE = { selected: 24, other: 22 };

/** One choice of what an equipment shop lists. */
export class EquipShopLvItem_IR extends ItemRenderer<LvEntry> {
  declare nameLabel: Label;
  declare selImg: Image;
  protected readonly keys: readonly [items: string, equipment: string] = ['shop_item_shop', 'shop_equip_lv_item'];

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.nameLabel.text = SN.GS(this.keys[id ? 1 : 0]).replace('NUM', String(id));
    this.nameLabel.size = sel ? SIZE.selected : SIZE.other;
    this.nameLabel.textColor = sel ? CHOICE_COLORS.selected : CHOICE_COLORS.other;
    this.selImg.visible = sel;
  }
}
export class AwakeEquipShopLvItem_IR extends EquipShopLvItem_IR {
  protected override readonly keys = ['shop_awake_item_shop', 'shop_awake_equip_lv_item'] as const;
}
