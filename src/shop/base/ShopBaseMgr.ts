import { ActivityShopStock } from '../../activity/kaifu/ActivityShopStock';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { shopKinds, Token_AwakeGoldEquip, Token_GoldEquip, Token_Partner, Token_Pet } from './shopKinds';
import { ShopMgr } from './ShopMgr';
import { shopSources } from './shopSources';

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
    const token = this.tokens[money];
    return token ? BagMgr.ins().getItemCountByItemId(token()) : RoleMgr.ins().getAttrVal(purse ?? money);
  }
  /** The progress that unlocks goods; in the arena's shops a place in its ranking. */
  getPassCond(): number {
    return shopSources()[this.shop_id]?.progress?.() ?? 0;
  }

  /** The goods on sale, in the server's order. */
  getAllItemIds(): number[] {
    return this.products.map(({ id }) => id);
  }
  getIndexs(): number[] {
    return this.products.map((_product, index) => index);
  }
  /** -1 for a place without goods. */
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

  private readonly tokens: Readonly<Record<number, () => number>> = {
    [Token_GoldEquip]: () => this.getGoldEquipItemId(),
    [Token_Pet]: () => this.getPetTokenId(),
    [Token_Partner]: () => this.getPartnerTokenId(),
    [Token_AwakeGoldEquip]: () => this.getAwakeGoldEquipItemId(),
  };
  /** The items that pay for gold equipment, pets, partners and awakened gold equipment. */
  getGoldEquipItemId(): number {
    return GlobalUtil.ins().getValue('gold_equip_item_id');
  }
  getPetTokenId(): number {
    return GlobalUtil.ins().getValue('pet_token_item_id');
  }
  getPartnerTokenId(): number {
    return GlobalUtil.ins().getValue('partner_token_item_id');
  }
  getAwakeGoldEquipItemId(): number {
    return GlobalUtil.ins().getValue('awake_gold_equip_item_id');
  }
  update_1s(_dt: number): void {}
}
