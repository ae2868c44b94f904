import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { AttrType_GoldBind } from '../../ids/attrTypes';
import { NetMsg_SHOP_onShopBuying } from '../../ids/netMessages';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { CountPanel } from '../CountPanel';
import { BagCfg } from '../item/BagCfg';
import type { ItemCell } from '../item/ItemCell';
import * as UIUtil from '../UIUtil';

const MAX_BUY_COUNT = 999;

/** Sells what the player lacks, for gold or bound gold. */
export class ItemQuickBuyUI extends CountPanel<{ itemId: number; buyCount: number; buyItemCostType: number }> {
  readonly pskinName = 'itemQuickBuyUISkin';
  declare bgComp?: BgComp;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare cntLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare buyBtn: Button;
  protected override count = Math.max(this.data.buyCount, 1);
  private readonly bound = this.data.buyItemCostType === AttrType_GoldBind;
  private readonly shopId = this.bound ? Shop_GoldBind : Shop_Gold;

  protected override get maxCount(): number {
    return MAX_BUY_COUNT;
  }
  private get price(): number {
    const { itemId } = this.data;
    const shop = ShopMgr.getCfg(this.shopId);
    return this.count * ((this.bound ? shop.getGoldbindCostByItemId(itemId) : shop.getGoldCostByItemId(itemId)) ?? 0);
  }
  private get canPay(): boolean {
    return this.price <= (this.bound ? RoleMgr.ins().getGoldbind() : RoleMgr.ins().getGold());
  }

  protected override initCommon(): void {
    const { itemId, buyItemCostType } = this.data;
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindTap(this.buyBtn, () => this.buy());
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(itemId));
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(itemId), true);
    this.descLabel.htmlText = BagCfg.ins().getItemDesc(itemId);
    this.costImg.source = UIUtil.getAttrTypeImg(buyItemCostType);
  }
  protected override refresh(): void {
    this.cntLabel.text = String(this.count);
    this.costLabel.text = String(this.price);
    this.costLabel.textColor = this.canPay ? UIUtil.GREEN_COLOR2 : UIUtil.RED_COLOR2;
  }

  private buy(): void {
    if (!this.canPay) return this.bound ? SN.AMTK('role_goldbind_not_enough') : VipUtil.openGoldNotEnougthTip();
    const id = ShopMgr.getCfg(this.shopId).getIdByItemId(this.data.itemId);
    this.requestMsg(NetMsg_SHOP_onShopBuying, { shopId: this.shopId, id, count: this.count }, () => this.close());
  }
}
