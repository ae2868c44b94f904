/*
 * Offers two purchases for a timed skin, one that renews it for some days and one that keeps it.
 * Both recharge ids come from global settings, and the same ids feed the buttons and the prices in
 * the text, so what is shown matches what is bought. The panel closes when the recharge message
 * arrives, not when a button is tapped.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { GlobalUtil } from '../../common/GlobalUtil';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import type { Button, Label } from '../../platform/ui/controls';
import { payRecharge } from '../../shop/pay';
import { RechargeCfg } from '../../shop/recharge/RechargeCfg';
import { AuxMgr } from './AuxMgr';
import { auxType2Str } from './auxTypes';

/** Prolongs a timed skin for money, or keeps it for ever. */
export class SkinRenewUI extends PanelUILayer<{ auxType: number; skinId: number }> {
  readonly pskinName = 'skinRenewUISkin';
  declare bgComp?: BgComp;
  declare descLabel: Label;
  declare renewBtn: Button;
  declare foreverBtn: Button;

  protected override initCommon(): void {
    // `map` keeps the order of the keys, so the renewal id must stay first in both lists.
    const [renewId, foreverId] = ['limit_skin_renew_recharge_id', 'limit_skin_forever_recharge_id'].map((key) => GlobalUtil.ins().getValue(key));
    this.bindFrame(this.bgComp);
    this.bindTap(this.renewBtn, () => payRecharge(renewId));
    this.bindTap(this.foreverBtn, () => payRecharge(foreverId, { once: [foreverId, renewId] }));
    this.descLabel.htmlText = this.renewText(renewId) + this.foreverText(foreverId);
  }
  protected override regNetMsgHdlrs(): void {
    // The message's content is not looked at: any recharge notice closes the panel.
    this.addNetMsgHdlr(NetMsg_RECHARGE_RechargeRmbNty, () => this.close());
  }

  private get nameOfSkin(): string {
    return AuxMgr.ins().getCfg(this.data.auxType).getSkinName(this.data.skinId);
  }
  /**
   * Each `replace` fills only the first match, so the text should hold each capital word once.
   * With a price of 30, "RMB" becomes "30".
   */
  private renewText(rechargeId: number): string {
    return SN.GS('skin_renew_tip')
      .replace('RMB', String(RechargeCfg.ins().getPrice(rechargeId)))
      .replace('TYPE', SN.GS(auxType2Str(this.data.auxType)))
      .replace('SKIN', this.nameOfSkin)
      .replace('DAY', String(GlobalUtil.ins().getValue('limit_skin_renew_day')));
  }
  private foreverText(rechargeId: number): string {
    return SN.GS('skin_renew_forever_tip')
      .replace('RMB', String(RechargeCfg.ins().getPrice(rechargeId)))
      .replace('SKIN', this.nameOfSkin);
  }
}
