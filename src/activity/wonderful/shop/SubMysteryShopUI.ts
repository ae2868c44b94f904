/*
 * Lists the goods of the mystery shop with old price, new price and purchase limit. The page gives
 * ShopPage the shop id, the skins and the row class; the rows take limits from MysteryShopCfg and
 * the purchases left from MysteryShopMgr. Buying goes on in a separate panel, which a row opens
 * with the goods' id, item and shop.
 */
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import { Panel_CommonShopItemBuyUI } from '../../../ids/panels';
import { Shop_WonderfulMystery } from '../../../ids/shops';
import type { Image, RectShape } from '../../../platform/ui/controls';
import { CommonShopItem_IR } from '../../../shop/base/CommonShopItem_IR';
import type { TabData } from '../../base/activityTabs';
import { GAP, ShopPage, ShopPageItem_IR } from '../../kaifu/rank/ShopPage';
import { MysteryShopCfg } from './MysteryShopCfg';
import { MysteryShopMgr } from './MysteryShopMgr';

export class MysteryShopItem_IR extends ShopPageItem_IR {
  protected readonly shopId = Shop_WonderfulMystery;
  protected override readonly nameLength = Infinity;
  protected override readonly hasCaptions = true;
  declare costImg1: Image;
  declare costImg2: Image;
  declare redLineImg: RectShape;
  /** The purchases allowed are never counted anew. */
  declare notRefreshImg: Image;

  /** The currencies stand before the numbers. */
  protected override placePrices(): void {
    this.oldPriceLabel.x = this.costImg1.x + this.costImg1.width + GAP;
    this.priceLabel.x = this.costImg2.x + this.costImg2.width + GAP;
    // The line spans the old price and its currency, so it grows with the text. textWidth is read
    // here, which means the label must already hold its price.
    this.redLineImg.width = CommonShopItem_IR.REDLINE_MIN_LENGTH + this.oldPriceLabel.textWidth + this.costImg1.width;
  }
  protected override refreshPrice(): void {
    super.refreshPrice();
    this.notRefreshImg.visible = !MysteryShopCfg.ins().isRefresh(this.data);
  }
  /** The numbers stay when all is bought. */
  protected override refreshLimit(): void {
    super.refreshLimit();
    const limit = MysteryShopCfg.ins().getLimitCount(this.data);
    const left = MysteryShopMgr.ins().getLave(this.data);
    this.buyBtn.enabled = true; // a tap tells why nothing is sold
    // Without a limit there are no numbers to fill in, and the label stays as the base class left
    // it.
    if (!limit) return;
    // NUM1 is the number already bought: a limit of 5 with 2 left gives 3. A negative rest counts
    // as nothing bought and gives 0.
    const text = SN.GS('fuli_weekly_discount_shop_limit_count').replace('NUM1', String(left < 0 ? 0 : limit - left));
    this.limitLabel.text = text.replace('NUM2', String(limit));
    if (!left) this.limitLabel.textColor = UIUtil.RED_COLOR1;
  }
  protected override buy(): void {
    const id = this.data;
    // Only a rest of exactly 0 is refused; a negative one passes, in keeping with refreshLimit,
    // which shows it as nothing bought.
    if (MysteryShopMgr.ins().getLave(id) === 0) SN.AMTK('shop_lave_count_not_enough');
    else openPanel(Panel_CommonShopItemBuyUI, { id, itemId: this.cfg.getItemId(id), shopId: this.shopId });
  }
}

/** Goods at a discount, of which one may buy only some. */
export class SubMysteryShopUI extends ShopPage<TabData> {
  protected readonly shopId = Shop_WonderfulMystery;
  protected override readonly skin = 'subMysteryShopUISkin';
  protected override readonly rowSkin = 'mysteryshop_item';
  protected readonly row = MysteryShopItem_IR;
  protected override readonly byPlan = true;

  protected override get activityId(): number {
    return this.data.activityId;
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Long(seconds);
  }
}
