import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { RoleMgr } from '../../role/RoleMgr';

const held = (itemId: number): number => BagMgr.ins().getItemCountByItemId(itemId);
/** What the player holds of a shop's currency. pending: the other shops */
const purses: Readonly<Record<number, (shop: ShopBaseMgr) => number>> = {
  1: () => RoleMgr.ins().getGold(),
  2: () => RoleMgr.ins().getGoldbind(),
  6: (shop) => held(shop.getGoldEquipItemId()),
  43: (shop) => held(shop.getAwakeGoldEquipItemId()),
};

/** What the server told of one shop. pending: all but its tick and its currency */
export class ShopBaseMgr {
  constructor(private readonly shopId: number) {}

  getAttrValByShopId = (): number => purses[this.shopId]?.(this) ?? 0;
  /** The items that pay for gold equipment, and for awakened gold equipment. */
  getGoldEquipItemId = (): number => GlobalUtil.ins().getValue('gold_equip_item_id');
  getAwakeGoldEquipItemId = (): number => GlobalUtil.ins().getValue('awake_gold_equip_item_id');
  update_1s(_dt: number): void {}
}
