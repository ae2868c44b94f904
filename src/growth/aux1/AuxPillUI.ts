/*
 * Shows how many attribute pills a growth line has taken and what they give in all, and sends the
 * request to take more. The base panel asks for the item, title, count and totals through the
 * overridden methods, which read them from the line's manager.
 */
import { AttrPillBaseUI } from '../../common/AttrPillBaseUI';
import { getTitleStr } from '../../common/uiFormat';
import { NetMsg_AUX_onAuxInfoNty, NetMsg_AUX_UsePill } from '../../ids/netMessages';
import { AuxMgr } from './AuxMgr';
import { auxType2Str } from './auxTypes';

/** The attribute pills of a growth line. */
export class AuxPillUI extends AttrPillBaseUI<{ auxType: number }> {
  /**
   * Read while the panel is being constructed, so `data` must be set by then.
   */
  private readonly line = AuxMgr.ins().getMgr(this.data.auxType);

  protected override initPillItemId(): void {
    this.pillItemId = this.line.getPillItemId();
  }
  protected override initTitle(): void {
    this.titleLabel.text = getTitleStr(`${auxType2Str(this.data.auxType)}shuxingdan`);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_AUX_onAuxInfoNty, () => this.redraw());
  }
  protected override getItemUsed(): number {
    return this.line.getPillCount();
  }
  protected override refreshAttrsLabel(): void {
    this.hpLabel.text = String(this.line.getPillTotalHp());
    this.atkLabel.text = String(this.line.getPillTotalAtk());
    this.defLabel.text = String(this.line.getPillTotalDef());
  }
  protected override reqUsePillMsg(): void {
    this.requestOnce(NetMsg_AUX_UsePill, { auxType: this.data.auxType, count: this.count }, () => this.redraw(), 'pills');
  }
  /**
   * `refresh` is followed by the totals, so that both the reply and an info push bring the sums up
   * to date.
   */
  private redraw(): void {
    this.refresh();
    this.refreshAttrsLabel();
  }
}
