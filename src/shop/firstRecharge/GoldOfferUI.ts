import { act } from '../../activity/base/act';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { show } from '../../common/item/cellParts';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import * as Net from '../../ids/netMessages';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { sellWhile } from '../pay';

type Purchase =
  | typeof Net.NetMsg_KAIFUACTIVITY_GrowthFund
  | typeof Net.NetMsg_KAIFUACTIVITY_InvestmentPlan
  | typeof Net.NetMsg_HEFUACTIVITY_BuyHefuGrowthFund;

/** An offer that is bought once with gold and pays out over time. */
export abstract class GoldOfferUI extends PanelUILayer {
  declare buyBtn: Button;
  /** The price in gold, shown until the offer is bought. */
  declare priceGrp?: Group;
  declare priceLabel?: Label;
  declare timeTickLabel: Label;
  protected abstract readonly activityId: number;
  /** The global constant with the price, and the question in which it takes the place of "GOLD". */
  protected abstract readonly priceKey: string;
  protected abstract readonly question: string;
  protected abstract readonly purchase: Purchase;
  protected abstract get isBought(): boolean;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
  ];

  protected override initCommon(): void {
    this.bindTap(this.buyBtn, () => this.buy());
  }
  protected override refresh(): void {
    const text = (left: number): string => (this.isBought ? SN.GS('forever') : toCountDownTimeStr_Long(left));
    this.buyBtn.touchEnabled = !this.isBought;
    if (this.isBought) this.buyBtn.label = SN.GS('已购买');
    show(!this.isBought, this.priceGrp);
    if (this.priceLabel) this.priceLabel.text = String(this.price ?? '');
    this.countdown(this.timeTickLabel, () => act(this.activityId).endTime(), text);
  }

  /** A constant that is missing is no price. */
  private get price(): number | undefined {
    return GlobalUtil.ins().getPrice(this.priceKey);
  }
  private buy(): void {
    const { price } = this;
    const ask = SN.GS(this.question).replace('GOLD', String(price ?? ''));
    const send = (): void => this.requestOnce(this.purchase, undefined, () => this.refresh());
    sellWhile(this, () => {
      if (this.isBought) return;
      if (!act(this.activityId).isOpen()) return SN.AMTK('common_activity_close');
      return { ask, price, send };
    });
  }
}
