/*
 * Turns a tier id of the five-times offer into the values that the base class draws and sells.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import { FiveTimesRechargeCfg } from './FiveTimesRechargeCfg';
import { OfferTier_IR } from './OfferTier_IR';
import { RechargeCfg } from './RechargeCfg';

export class FiveTimesRechargeItem_IR extends OfferTier_IR {
  protected get tier(): OfferTier_IR['tier'] {
    const rechargeId = FiveTimesRechargeCfg.ins().getRechargeId(this.data);
    // Gold is the product's own amount times a factor from the global table: 60 at a factor of 5
    // shows 300. The price is part of the picture's name, so 98 needs a picture 100anniu98.
    return {
      rechargeId,
      gold: RechargeCfg.ins().getGold(rechargeId) * GlobalUtil.ins().getValue('five_times_first_recharge_times'),
      button: `100anniu${RechargeCfg.ins().getPrice(rechargeId)}`,
      recommended: FiveTimesRechargeCfg.ins().isRecommendReward(this.data),
    };
  }
}
