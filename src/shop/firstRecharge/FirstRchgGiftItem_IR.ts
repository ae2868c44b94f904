/*
 * Feeds a recharge tier of the first recharge gift to the shared OfferTier_IR. The row's data is
 * the id of a tier, and the getter reads the table again on each access.
 */
import { OfferTier_IR } from '../recharge/OfferTier_IR';
import { FirstRchgGiftCfg } from './FirstRchgGiftCfg';

export class FirstRchgGiftItem_IR extends OfferTier_IR {
  protected get tier(): OfferTier_IR['tier'] {
    const cfg = FirstRchgGiftCfg.ins();
    const id = this.data;
    return { rechargeId: cfg.getRechargeId(id), gold: cfg.getGold(id), button: cfg.getBtnImg(id), recommended: cfg.getRecommend(id) };
  }
}
