/*
 * Draws a recharge row that also names the stones the product brings. The id in the data belongs
 * to the stone table, so the product id has to be looked up before the base class can use it.
 */
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { Image, Label } from '../../platform/ui/controls';
import { RechargeMostoneCfg } from './RechargeMostoneCfg';
import { TierRow } from './TierRow';

const BEST_RECHARGE_ID = 8;

/** The same while stones come with each product. */
export class RechargeMostone_IR extends TierRow {
  declare mostoneLabel: Label;
  declare mostoneImg: Image;

  protected get rechargeId(): number {
    return RechargeMostoneCfg.ins().getRechargeIdById(this.data.id);
  }
  protected get isBest(): boolean {
    // Compares the product id, not the id of the stone row or the price.
    return this.rechargeId === BEST_RECHARGE_ID;
  }
  protected bonusText(extra: number): string {
    return SN.GS('recharge_first_extra').replace('NUM', String(extra));
  }
  override dataChanged(): void {
    super.dataChanged();
    // Only the first reward of the row is shown. A row that is gone from the running plan gives
    // item 0 and count 0 instead of an error.
    const [itemId = 0, count = 0] = RechargeMostoneCfg.ins().getCnfById(this.data.id)?.reward[0] ?? [];
    this.mostoneLabel.text = SN.GS('recharge_zengsong_mostone_tip') + count;
    this.mostoneImg.source = BagCfg.ins().getItemIconUrl(itemId);
  }
}
