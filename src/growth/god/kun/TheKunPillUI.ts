/*
 * Fills the shared pill panel with one kun's item, title, used count and attributes, picked by
 * `kunId` from the panel's data. A use goes out as a request, and both its reply and the pill push
 * redraw the panel.
 */
import { AttrPillBaseUI } from '../../../common/AttrPillBaseUI';
import { getTitleStr } from '../../../common/uiFormat';
import { NetMsg_THEKUN_KunPill } from '../../../ids/netMessages';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';
import { TheKunUtil } from './TheKunUtil';

/** The attribute pills of a kun. */
export class TheKunPillUI extends AttrPillBaseUI<{ kunId: number }> {
  protected initPillItemId(): void {
    this.pillItemId = TheKunCfg.ins().getPillItemId(this.data.kunId);
  }
  protected initTitle(): void {
    this.titleLabel.text = getTitleStr(`${TheKunUtil.getPillUITitleStr(this.data.kunId)}shuxingdan`);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr('KunPillNty', () => this.used());
  }
  protected getItemUsed(): number {
    return TheKunMgr.ins().getPillCount(this.data.kunId);
  }
  protected refreshAttrsLabel(): void {
    const attrs = TheKunMgr.ins().getPillAttrs(this.data.kunId);
    // Labels and attributes are matched by position, so the manager must give at least three
    // pairs, in the order health, attack, defence.
    [this.hpLabel, this.atkLabel, this.defLabel].forEach((label, i) => (label.text = String(attrs[i][1])));
  }
  protected reqUsePillMsg(): void {
    // The reply stores no count; that comes by `KunPillNty`, whose handler redraws too.
    this.requestOnce(NetMsg_THEKUN_KunPill, { kunId: this.data.kunId, count: this.count }, () => this.used(), 'pills');
  }
  private used(): void {
    this.refresh();
    this.refreshAttrsLabel();
  }
}
