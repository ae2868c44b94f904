import { ActivityShopStock } from '../../activity/kaifu/ActivityShopStock';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { shopKinds, tokenItems, Token_AwakeGoldEquip, Token_GoldEquip, Token_Partner, Token_Pet } from './shopKinds';
import { ShopMgr } from './ShopMgr';
import { sourceOf } from './shopSources';

const tokenItem = (token: number): number => GlobalUtil.ins().getValue(tokenItems[token]!);

/** What the server told of one numbered shop, and what the player has to spend there. */
export class ShopBaseMgr extends ActivityShopStock {
  shop_id = 0;
  private curTimes = 0;

  init(shopId: number): void {
    this.shop_id = shopId;
  }
  override clear(): void {
    super.clear();
    this.curTimes = 0;
  }
  protected override limitOf(id: number): number {
    return ShopMgr.getCfg(this.shop_id).getLimitCount(id);
  }

  /** What the player holds of the shop's currency; 0 where each row has a currency of its own. */
  getAttrValByShopId(): number {
    const { purse, money = 0 } = shopKinds[this.shop_id] ?? {};
    return money in tokenItems ? BagMgr.ins().getItemCountByItemId(tokenItem(money)) : RoleMgr.ins().getAttrVal(purse ?? money);
  }
  /** The progress that unlocks goods; in the arena's shops a place in its ranking. */
  getPassCond(): number {
    return sourceOf(this.shop_id).progress?.() ?? 0;
  }

  /** The goods on sale, in the server's order. */
  getAllItemIds(): number[] {
    return this.products.map(({ id }) => id);
  }
  getIndexs(): number[] {
    return this.products.map((_product, index) => index);
  }
  /** The goods at a place of the shop; -1 for a place without any. */
  getProductIdByIndex(index: number): number {
    return this.products[index]?.id ?? -1;
  }
  getLaveByIndex(index: number): number {
    return this.products[index]?.lave ?? 0;
  }
  setLaveByIndex(index: number, lave: number): void {
    if (this.products[index]) this.products[index].lave = lave;
  }
  /** Refreshes used in this period. */
  getCurTimes(): number {
    return this.curTimes;
  }
  initCurTimes(times: number): void {
    this.curTimes = times;
  }

  /** The items that pay for gold equipment, pets, partners and awakened gold equipment. */
  getGoldEquipItemId(): number {
    return tokenItem(Token_GoldEquip);
  }
  getPetTokenId(): number {
    return tokenItem(Token_Pet);
  }
  getPartnerTokenId(): number {
    return tokenItem(Token_Partner);
  }
  getAwakeGoldEquipItemId(): number {
    return tokenItem(Token_AwakeGoldEquip);
  }
  update_1s(_dt: number): void {}
}
