/*
 * Supplies the attribute pill panel with what concerns avatars: the item, the title, the number
 * used, the totals and the request. Both the server's info message and the reply to a use lead to
 * `redraw`, which reads the new state from FlyHuashenMgr.
 */
import { AttrPillBaseUI } from '../../../common/AttrPillBaseUI';
import { getTitleStr } from '../../../common/uiFormat';
import { NetMsg_FLY_HuashenUsePill, NetMsg_FLY_onHuashenInfoNty } from '../../../ids/netMessages';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';

/** The pills that raise attributes for all avatars together. */
export class FlyHuashenPillUI extends AttrPillBaseUI {
  protected override initPillItemId(): void {
    this.pillItemId = FlyHuashenCfg.ins().getPillItemId();
  }
  protected override initTitle(): void {
    this.titleLabel.text = getTitleStr('huashenshuxingdan');
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_FLY_onHuashenInfoNty, () => this.redraw());
  }
  protected override getItemUsed(): number {
    return FlyHuashenMgr.ins().getPillCount();
  }
  protected override refreshAttrsLabel(): void {
    // The labels must stand in the order of `getPillAttrs`: hp, attack, defence. Each shows the
    // total of the pills used, so 3 pills of 50 hp show 150.
    [this.hpLabel, this.atkLabel, this.defLabel].forEach((label, i) => (label.text = String(FlyHuashenMgr.ins().getPillAttrs()[i][1])));
  }
  protected override reqUsePillMsg(): void {
    this.requestOnce(NetMsg_FLY_HuashenUsePill, { count: this.count }, () => this.redraw(), 'pills');
  }
  private redraw(): void {
    this.refresh();
    this.refreshAttrsLabel();
  }
}
