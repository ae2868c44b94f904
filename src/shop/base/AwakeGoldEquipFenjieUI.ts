/*
 * Sets up trading in for the awakened equipment shop by naming its shop number, row class and
 * message; the inherited classes do the work.
 */
import { NetMsg_SHOP_AwakeGodEquipDecompose } from '../../ids/netMessages';
import { Shop_AwakeEquip } from '../../ids/shops';
import { EquipFenjieRow, EquipFenjieUI } from './EquipFenjieUI';

export class AwakeEquipShopFenjieItem_IR extends EquipFenjieRow {
  protected override readonly shopId = Shop_AwakeEquip;
}

/** Trades in awakened gold equipment. */
export class AwakeGoldEquipFenjieUI extends EquipFenjieUI {
  readonly pskinName = 'awakeGoldEquipFenjieUISkin';
  protected override readonly shopId = Shop_AwakeEquip;
  protected override readonly row = AwakeEquipShopFenjieItem_IR;
  /**
   * The rows send this same message for this shop, so the dialog hears the outcome of its own
   * trades.
   */
  protected override readonly request = NetMsg_SHOP_AwakeGodEquipDecompose;
}
