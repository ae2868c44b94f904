/*
 * Shows one contact at a time, with buttons to the neighbours, and either a way to get in touch or
 * a way to recharge. A recharge notice leads to refresh, which sets the parts by the super VIP
 * flag and ends in showContact. The buttons lead to showContact too, and the current place is the
 * state they share.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysDescCfg } from '../../app/sys/SysDescCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { confirm } from '../../common/tip/confirm';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import { Skip_Recharge } from '../../ids/skips';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { FuliSuperVipCfg } from './FuliSuperVipCfg';
import { SuperVipMgr } from './SuperVipMgr';

/** Yuan, in all. */
const TARGET = 2000;
const DESC_LINES = 4;

/** Players who have recharged a lot have somebody to turn to. */
export class SubFuliSuperVipUI extends PanelUILayer {
  readonly pskinName = 'subFuliSuperVipUISkin';
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty];
  declare descLabel: Label;
  declare faceImg: Image;
  declare qqLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare contactBtn: Button;
  declare rechargeBtn: Button;
  /** How much is still to be recharged. */
  declare targetLabel: Label;
  declare bottomLabel: Label;
  /**
   * Read once when the page is made, so that a place means the same contact for as long as the
   * page lives.
   */
  private readonly contacts = FuliSuperVipCfg.ins().getAllIds();
  /**
   * An index into contacts, not an id. It outlasts a refresh, so a recharge notice leaves the
   * player at the same contact.
   */
  private place = 0;

  protected override initCommon(): void {
    // The place isn't clamped here: showContact hides the button that would lead past an end.
    this.bindTap(this.preBtn, () => this.showContact(this.place - 1));
    this.bindTap(this.nextBtn, () => this.showContact(this.place + 1));
    this.bindTap(this.rechargeBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_Recharge));
    // The number is read at the tap, so it belongs to the contact on show at that moment.
    this.bindTap(this.contactBtn, () => confirm({ msg: SN.GS('toaddfriend_supervip').replace('PARAM1', this.contactNumber) }));
    const lines = SysDescCfg.ins().getLines('supervip_desc', DESC_LINES);
    this.descLabel.htmlText = lines.map((line) => `${line}\n`).join('');
  }
  protected override refresh(): void {
    const isSuperVip = SuperVipMgr.ins().isSuperVip();
    const missing = TARGET - RechargeMgr.ins().getAccumRechargeRmb();
    // The server's flag decides, not the sum.
    show(isSuperVip, this.contactBtn);
    show(!isSuperVip, this.rechargeBtn, this.targetLabel, this.bottomLabel);
    // 1500 recharged leaves 500 to tell; from 2000 on the text is empty.
    this.targetLabel.htmlText = missing > 0 ? SN.GS('supervip_torecharge').replace('PARAM1', String(missing)) : '';
    this.showContact(this.place);
  }

  private get contactNumber(): string {
    return FuliSuperVipCfg.ins().getQQ(this.contacts[this.place]);
  }
  private showContact(place: number): void {
    // Must come first, since contactNumber reads the place.
    this.place = place;
    this.faceImg.source = FuliSuperVipCfg.ins().getFaceImg(this.contacts[place]);
    this.qqLabel.text = SuperVipMgr.ins().isSuperVip() ? this.contactNumber : '********';
    this.preBtn.visible = place > 0;
    this.nextBtn.visible = place < this.contacts.length - 1;
  }
}
