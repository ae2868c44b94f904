/*
 * Supplies the ordinary recharge row with its product, its highlight and its bonus text, which the
 * base class asks for through the getters. Here the id in the data is the product id itself.
 */
import { show } from '../../common/item/cellParts';
import type { Image, Label } from '../../platform/ui/controls';
import { ExclusiveRechargeGiftCfg } from '../gift/ExclusiveRechargeGiftCfg';
import { RechargeCfg } from './RechargeCfg';
import { TierRow } from './TierRow';

export class RechargeItem_IR extends TierRow {
  /** Marks a product that brings another gift. */
  declare exclusiveImg: Image;
  declare goldBgImg?: Image;
  declare specialLabel1?: Label;
  declare specialLabel2?: Label;

  protected get rechargeId(): number {
    return this.data.id;
  }
  protected get isBest(): boolean {
    // Prices are compared, not ids, so products that share the highest price on the panel all
    // count as best.
    return RechargeCfg.ins().getPrice(this.rechargeId) === RechargeCfg.ins().getMaxPrice();
  }
  protected bonusText(extra: number): string {
    return String(extra);
  }
  override dataChanged(): void {
    super.dataChanged();
    // Comes after the base class has drawn, so that these parts end up hidden whatever it did with
    // them.
    show(false, this.goldBgImg, this.specialLabel1, this.specialLabel2);
    show(ExclusiveRechargeGiftCfg.ins().getRechargeIds().includes(this.rechargeId), this.exclusiveImg);
  }
}
