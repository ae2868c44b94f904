import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { CountPanel } from '../../../common/CountPanel';
import { Activity_KaifuQiguo } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { payGold } from '../../../shop/pay';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { FootPrintTreasureCfg } from './FootPrintTreasureCfg';
import { FootPrintTreasureMgr } from './FootPrintTreasureMgr';

/** Further digs, for gold. */
export class BuyFootPrintUI extends CountPanel {
  readonly pskinName = 'buyFootprintUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_FOOTPRINTTREASURE_onFootPrintTreasureNty];
  declare bgComp: BgComp;
  declare countLabel: Label;
  declare costLabel: Label;
  /** Digs that are still for sale. */
  declare leftLabel: Label;
  declare confirmBtn: Button;
  private readonly price = FootPrintTreasureCfg.ins().getBuyCost();

  protected get maxCount(): number {
    const affordable = this.price ? Math.floor(RoleMgr.ins().getGold() / this.price) : 0;
    return Math.min(FootPrintTreasureMgr.ins().getBuyCount(), affordable);
  }
  protected override get total(): number | undefined {
    return this.price && this.price * this.count;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuQiguo));
    this.bindBuy(this.confirmBtn, () => this.buy(this.count));
  }
  protected override refresh(): void {
    super.refresh();
    this.countLabel.text = String(this.count);
    this.costLabel.text = this.total === undefined ? '' : `x${this.total}`;
    this.leftLabel.text = String(FootPrintTreasureMgr.ins().getBuyCount());
  }
  private buy(count: number): void {
    if (FootPrintTreasureMgr.ins().getBuyCount() <= 0) return SN.AMTK('fttr_cant_exit_buy');
    const bought = (): void => {
      SN.AMT(`${SN.GS('get_footprint_count')}*${count}`);
      this.close();
    };
    payGold(this.total, () => this.requestOnce(Net.NetMsg_FOOTPRINTTREASURE_FootPrintBuyCount, { count }, bought, 'purchase'));
  }
}
