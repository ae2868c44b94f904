import { SN } from '../../../boot/SN';
import type { Button, Label } from '../../../platform/ui/controls';
import { hidePaid } from '../../../shop/paid';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { ClaimTab } from '../../base/ClaimTab';
import { TjhlRow_IR } from './TjhlRow_IR';

/** In place of the button it says how much is missing. */
export abstract class TjhlTotalItem_IR extends TjhlRow_IR {
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  protected abstract override get notYet(): Label;
  protected abstract getMissing(id: number): number;
  /** The key of the word behind an amount. */
  protected abstract readonly unit: string;

  protected override refresh(): void {
    super.refresh();
    this.notYet.text = SN.GS('cha') + this.getMissing(this.data.id) + SN.GS(this.unit);
  }
}

/** Rewards for a total. */
export abstract class TjhlTotalTab extends ClaimTab {
  declare goRechargeBtn: Button;
  protected abstract get totalLabel(): Label;
  /** The key of the line with the total, as markup; "PARAM" stands for the total. */
  protected abstract readonly totalKey: string;
  protected abstract getTotal(): number;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.goRechargeBtn, VipUtil.openRechargeUI);
    hidePaid(this.goRechargeBtn);
  }
  protected override refresh(): void {
    super.refresh();
    this.totalLabel.htmlText = SN.GS(this.totalKey).replace('PARAM', String(this.getTotal()));
  }
}
