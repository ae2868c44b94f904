import { fromTables } from '../../common/cnfRows';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { getKaifuOpenDay } from '../../common/dateTexts';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagCfg } from '../../common/item/BagCfg';
import { getAttrTypeImg } from '../../common/item/uiPrice';
import { TableCfg } from '../../common/TableCfg';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import { shopKinds, tokenItems } from './shopKinds';

/** The rows of their table that name no shop are sold in both, each where it has a price. */
const GOLD_SHOPS: readonly number[] = [Shop_Gold, Shop_GoldBind];

/** Items that only some channels may show, and these channels. */
const channelItems = fromTables(() => {
  const list = (column: string): unknown[] => SN.CNFVAL('sdkshopshow', 1, column) ?? [];
  return { items: new Set(list('show_item_ids')), channels: new Set(list('sdk_names')) };
});

/**
 * What one numbered shop sells. Its rows have `itemId`, or `equip_id` for equipment, `count` and a price: `gold_cost`, `goldbind_cost` in the
 * shop for bound gold, or `price` with an `attr_type` of its own; the rest may be missing. In a table of several shops `type` names the shop.
 */
export class ShopBaseCfg extends TableCfg {
  shop_id = 0;
  shop_base_name = '';
  /** What the last call of `getAllItemIds` found in the present tables. */
  private readonly listed = fromTables((): { ids?: readonly number[] } => ({}));
  /** Found once: growth panels and badges ask for prices all the time. */
  private readonly rows = fromTables(() => (this.shop_base_name ? this.ids(this.shop_base_name).filter((id) => this.sells(id)) : []));
  private readonly byItem = fromTables(
    () =>
      new Map(
        this.rows()
          .toReversed()
          .map((id) => [this.getItemId(id), id]),
      ),
  );

  static isFilterItemIdBySdk(itemId: number): boolean {
    if (PlatformUtil.isInDevPlat()) return false;
    const { items, channels } = channelItems();
    return items.has(itemId) && !channels.has(PlatformUtil.getSDKName());
  }

  init(shopId: number): void {
    this.shop_id = shopId;
    this.shop_base_name = shopKinds[shopId]?.table ?? '';
  }

  /** The rows of this shop, without a look at channels, plans and days. */
  getAllItemCnfIds(): readonly number[] {
    return this.rows();
  }
  /** The goods of an activity's plan and day. Without an activity it answers what the last call found. */
  getAllItemIds(activityId?: number): readonly number[] {
    const listed = this.listed();
    if (listed.ids && !activityId) return listed.ids;
    const ids = activityId ? this.idsOfDay(activityId) : this.getAllItemCnfIds();
    return (listed.ids = ids.filter((id) => !ShopBaseCfg.isFilterItemIdBySdk(this.getItemId(id))));
  }
  private idsOfDay(activityId: number): readonly number[] {
    const plan = KaifuActivityMgr.ins().getKaifuActivityPlanId(activityId);
    const day = getKaifuOpenDay(activityId);
    return this.getAllItemCnfIds().filter((id) => {
      const [from, to] = this.of<number[]>(id, 'open_day', []);
      const rowPlan = this.of(id, 'plan', 0);
      return (!rowPlan || rowPlan === plan) && (from === undefined || (from <= day && day <= to!));
    });
  }
  private sells(id: number): boolean {
    const shopId = this.of(id, 'type', 0);
    if (shopId || this.shop_base_name !== 'goldshop') return !shopId || shopId === this.shop_id;
    return GOLD_SHOPS.includes(this.shop_id) && this.costOf(id) > 0;
  }
  protected of<T>(id: number, column: string, none: T): T {
    return this.col(this.shop_base_name, id, column, none);
  }

  /** The row that sells the item, 0 when none does. */
  getIdByItemId(itemId: number): number {
    return (itemId && this.byItem().get(itemId)) || 0;
  }
  /** The price of one purchase in the currency of the shop, which need not be gold; 0 for a row that does not exist, which is not for sale. */
  getGoldCost(id: number): number {
    return this.costOf(id);
  }
  getGoldbindCost(id: number): number {
    return this.of(id, 'goldbind_cost', 0);
  }
  getPrice(id: number): number {
    return this.of(id, 'price', 0) || this.costOf(id);
  }
  private costOf(id: number): number {
    const column = this.shop_id === Shop_GoldBind ? 'goldbind_cost' : 'gold_cost';
    return this.of(id, column, 0) || this.of(id, 'price', 0);
  }
  getOldPrice(id: number): number {
    return this.of(id, 'old_price', 0);
  }
  /** Points that shop 63 takes beside the price. */
  getCostScore(id: number): number {
    return this.of(id, 'price2', 0);
  }
  /** The unit price; `undefined` when the shop does not sell the item. */
  getGoldCostByItemId(itemId: number): number | undefined {
    return this.getGoldCost(this.getIdByItemId(itemId)) || undefined;
  }
  getGoldbindCostByItemId(itemId: number): number | undefined {
    return this.getGoldbindCost(this.getIdByItemId(itemId)) || undefined;
  }

  /** The currency of a row: an attribute type or a token, 0 when it is paid with an item. */
  getAttrType(id: number): number {
    return this.getItem2Id(id) ? 0 : this.of(id, 'attr_type', 0) || (shopKinds[this.shop_id]?.money ?? 0);
  }
  /** A token looks like the item that it is. */
  getAttrTypeImg(attrType: number): string {
    return attrType in tokenItems ? this.getItem2IdIconUrl(GlobalUtil.ins().getValue(tokenItems[attrType]!)) : getAttrTypeImg(attrType);
  }
  getItem2Id(id: number): number {
    return this.of(id, 'item2_id', 0);
  }
  getItem2IdIconUrl(itemId: number): string {
    return BagCfg.ins().getMoneyIconUrl(itemId) || BagCfg.ins().getItemIconUrl(itemId);
  }

  /** The item that is sold; 0 for equipment. */
  getItemId(id: number): number {
    return this.of(id, 'itemId', 0);
  }
  /** The pieces of a row: one for all, or one for each base profession. */
  getEquipId(id: number): readonly number[] {
    return this.of(id, 'equip_id', []);
  }
  /** The rows of an equipment shop that sell pieces, in the shop's order. */
  getAllEquipShopEquip(): number[] {
    return this.getAllItemCnfIds().filter((id) => this.getEquipId(id).length > 0);
  }
  /** Items in one purchase. */
  getCount(id: number): number {
    return this.of(id, 'count', 1);
  }
  /** Purchases allowed in each period, 0 for any number. */
  getLimitCount(id: number): number {
    return this.of(id, 'limit_count', 0);
  }
  isLimit(): boolean {
    return this.getAllItemCnfIds().some((id) => this.getLimitCount(id) > 0);
  }
  getVisible(id: number): boolean {
    return !this.of(id, 'hidden', 0);
  }
  /** The place in the list: goods with higher numbers stand further down. */
  getOrder(id: number): number {
    return this.of(id, 'order', 0);
  }
  /** The progress that the row needs. */
  getCondCount(id: number): number {
    return this.of(id, 'cond_count', 0);
  }
  isRareItem(id: number): boolean {
    return !!this.of(id, 'rare', 0);
  }
  getParticle(id: number): string {
    return this.of(id, 'particle', '');
  }
  getEffect(id: number): string {
    return this.of(id, 'effect', '');
  }
  getShopNotEnoughTip(): string {
    return shopKinds[this.shop_id]?.short ?? '';
  }

  /** Shops whose goods can be refreshed answer these. */
  getFreeRefreshTimes(_plan: number): number {
    return 0;
  }
  getMaxRefreshCount(_plan?: number): number {
    return 0;
  }
  /** The price of the n-th paid refresh; below 0 when no row tells it. */
  getRefreshCost(_count: number, _plan?: number): number {
    return -1;
  }
  getRefreshCostAttrType(_count: number, _plan?: number): number {
    return 0;
  }
}
