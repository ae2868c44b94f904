/*
 * Prepares the client for the shop panels by calling the managers directly for money and stock,
 * and pushing a notice only for the equipment. All samples share the one fixture and differ in the
 * panel and the data it opens with. The equipment fixture runs first, and the pieces made here
 * come on top of it.
 */
import * as Attr from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import * as Shop from '../../src/ids/shops';
import { AWAKEGOLDEQUIP_QUALITY, GOLDEQUIP_QUALITY } from '../../src/common/uiQuality';
import { EquipSrc_Awake, EquipSrc_Role } from '../../src/role/equip/slots';
import { server } from '../../testing/server';
import { RoleMgr } from '../../src/role/RoleMgr';
import { ResidentMysteryShopMgr } from '../../src/shop/base/ResidentMysteryShopMgr';
import { ShopMgr } from '../../src/shop/base/ShopMgr';
import { NetTimer } from '../../src/app/NetTimer';
import type { Sample } from '../../testing/samples';
import { equipRole } from '../equipment/panels';

/**
 * Only shops whose goods come from these tables are filled by the loop below.
 */
const TABLES = ['goldshop', 'equipshop', 'awakeEquipshop', 'jifenshop', 'playshop', 'resident_jifen_shop', 'guildelite_shop', 'lingmai_shop'];

/** Money of all kinds, and goods of which some are sold out. */
export function shopper(): void {
  equipRole();
  const piece = (id: number, itemId: number, quality: number, equipSrc: number): object => ({ id, itemId, quality, count: 1, equipSrc });
  // Unique ids are built from the index: the spare pieces get 300 to 302, the awakened ones 310
  // and 311.
  const spare = [305, 306, 307].map((itemId, i) => piece(300 + i, itemId, GOLDEQUIP_QUALITY, EquipSrc_Role));
  const awakened = [5101, 5202].map((itemId, i) => piece(310 + i, itemId, AWAKEGOLDEQUIP_QUALITY, EquipSrc_Awake));
  server.push('EquipmentCreateNty', { equipments: [...spare, ...awakened] });
  // Sets each attribute from 1 up to the last one named here; index i stands for attribute i + 1,
  // so those from 63 on get 1500 and the rest 10.
  RoleMgr.ins().setAttrs(Array.from({ length: Attr.AttrType_JiuzhouPoints }, (_, i) => ({ ck: i + 1, cv: i > 61 ? 1500 : 10 })));
  for (const shopId of Object.values(Shop).filter((id) => TABLES.includes(ShopMgr.getCfg(id).shop_base_name))) {
    const cfg = ShopMgr.getCfg(shopId);
    // Every fourth item is sold out, at indexes 3, 7 and so on. A limit of 0 becomes -1, because 0
    // left would look sold out too.
    const left = (id: number, i: number): number => (i % 4 === 3 ? 0 : cfg.getLimitCount(id) || -1);
    // The resident mystery shop is passed over because its own manager gets a list of six further
    // down.
    if (shopId !== Shop.Shop_ResidentMystery) ShopMgr.getMgr(shopId).initShopList(cfg.getAllItemCnfIds().map((id, i) => ({ id, lave: left(id, i) })));
  }
  // The order matters, as goods are addressed by index: id 2 lies at index 1, just as the purchase
  // sample below says, and id 4 at index 3 is sold out.
  ResidentMysteryShopMgr.ins().initShopList([7, 2, 3, 4, 5, 6].map((id, i) => ({ id, lave: i === 3 ? 0 : 1 })));
  ResidentMysteryShopMgr.ins().initRefreshTime(NetTimer.ins().getServerTime() - 3000);
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_JifenShopUI]: { prepare: shopper },
  [Panel.Panel_ShopItemBuyUI]: { data: { id: 1503, itemId: 3103, shopId: Shop.Shop_Guild }, prepare: shopper },
  [Panel.Panel_CommonShopItemBuyUI]: { data: { id: 2, itemId: 3105, shopId: Shop.Shop_ResidentMystery, index: 1 }, prepare: shopper },
  [Panel.Panel_AthleticsShopUI]: { prepare: shopper },
  [Panel.Panel_GuildShopUI]: { prepare: shopper },
  [Panel.Panel_Shop]: { data: { tabType: 89 }, prepare: shopper },
  [Panel.Panel_Play2ShopUI]: { prepare: shopper },
  [Panel.Panel_EquipShopUI]: { prepare: shopper },
  [Panel.Panel_GoldEquipFenjieUI]: { prepare: shopper },
  [Panel.Panel_AwakeGoldEquipFenjieUI]: { prepare: shopper },
  [Panel.Panel_ItemShop]: { data: { shopId: Shop.Shop_Gold }, prepare: shopper },
  [Panel.Panel_LingmaiShop]: { prepare: shopper },
  [Panel.Panel_ResidentMysteryShopUI]: { prepare: shopper },
  [Panel.Panel_ResidentMysteryShopRareItemPreviewUI]: { prepare: shopper },
};
