/*
 * Tells the player that the week card has ended and offers to recharge. A caller builds the
 * panel's data with toConfirmData, and the recharge button runs the callback kept there; the other
 * two buttons just close.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { Button, Label } from '../../platform/ui/controls';
import { RechargeCfg } from '../recharge/RechargeCfg';
import { weiDuanWeekCard } from './cards';

interface RenewalData {
  thisObject: unknown;
  rechargeFunc: () => void;
}

/** The week card of the micro client has ended. */
export class weiDuanWeekCardTipsUI extends PanelUILayer<RenewalData> {
  readonly pskinName = 'weiDuanWeekCardTipsUISkin';
  declare closeBtn: Button;
  declare cancelBtn: Button;
  declare rechargeBtn: Button;
  /** Yuan. */
  declare priceLabel?: Label;

  static toConfirmData(thisObject: unknown, rechargeFunc: () => void): RenewalData {
    return { thisObject, rechargeFunc };
  }
  protected override initCommon(): void {
    // Skins without a price label are allowed, so the lookup is skipped for them.
    if (this.priceLabel) this.priceLabel.text = String(RechargeCfg.ins().getPrice(weiDuanWeekCard.rechargeId));
    for (const button of [this.closeBtn, this.cancelBtn]) this.bindTap(button, () => this.close());
    this.bindTap(this.rechargeBtn, () => {
      this.close();
      // call passes thisObject as this, so an unbound method works as the callback.
      this.data.rechargeFunc.call(this.data.thisObject);
    });
  }
}
