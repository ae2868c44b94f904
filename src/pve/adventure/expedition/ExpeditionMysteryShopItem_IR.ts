import { SN } from '../../../boot/SN';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { CommonShopItem_IR } from '../../../shop/base/CommonShopItem_IR';

/** The word behind a price. */
const currencyWords: Readonly<Record<number, string>> = { [AttrType_Gold]: 'gold', [AttrType_GoldBind]: 'goldBind2' };
/** The line through the old price crosses its caption and the currency's icon, too. */
const CAPTION = 44;
const BEYOND = 5;

/** One thing on sale in the mystery shop of the expedition. */
export class ExpeditionMysteryShopItem_IR extends CommonShopItem_IR {
  protected override refreshCost(): void {
    const attrType = this.cfg.getAttrType(this.id);
    const word = currencyWords[attrType] ? SN.GS(currencyWords[attrType]) : '';
    this.priceLabel.text = this.price + word;
    this.oldPriceLabel.text = this.oldPrice + word;
    this.costImg.source = this.oldCostImg.source = UIUtil.getAttrTypeImg(attrType);
    this.redLine.width = CAPTION + this.oldCostImg.width + this.oldPriceLabel.textWidth + BEYOND;
  }
}
