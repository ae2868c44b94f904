/*
 * Shows the cash tree and sends the player's shakes. Price and coins are looked up in
 * FuliCashTreeCfg by the number of the next shake, which comes from the total in FuliCashTreeMgr.
 * The tree's message redraws the page, while the message about a critical shake only raises a
 * text.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import { getValueStr } from '../../common/uiFormat';
import * as Net from '../../ids/netMessages';
import { Panel_FuliCashTreeRewardUI } from '../../ids/panels';
import type { Button, Label } from '../../platform/ui/controls';
import { payGold } from '../pay';
import { FuliCashTreeCfg } from './FuliCashTreeCfg';
import { FuliCashTreeMgr } from './FuliCashTreeMgr';

/** A tree that drops coins when the player shakes it. */
export class SubFuliCashTreeUI extends PanelUILayer {
  readonly pskinName = 'subFuliCashTreeUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_WELFARE_onWelfareCashTreeNty];
  declare timesLabel: Label;
  declare coinLabel: Label;
  declare costLabel: Label;
  /** Says how many times the usual amount the last shake brought. */
  declare criticalLabel: Label;
  declare shakeBtn: Button;
  declare chestBtn: Button;

  protected override initCommon(): void {
    this.bindTap(this.shakeBtn, () => this.shake());
    this.bindPanel(this.chestBtn, Panel_FuliCashTreeRewardUI);
    for (const button of [this.shakeBtn, this.chestBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_WELFARE_onWelfareCashTreeCriticalNty, ({ critical }) => SN.AMT(criticalText(critical)));
  }
  /** The number of the next shake, from 1. */
  private get nextShake(): number {
    // The total counts shakes already made, so after 4 of them the table is asked for shake 5.
    return FuliCashTreeMgr.ins().getTotalTimes() + 1;
  }
  protected override refresh(): void {
    const cfg = FuliCashTreeCfg.ins();
    const tree = FuliCashTreeMgr.ins();
    const price = cfg.getCostGold(this.nextShake);
    // No price means that the table knows no further shake: the coins turn into a dash and the
    // button is disabled. A price of 0 is a different case, a shake that costs nothing.
    const bare = price === undefined;
    this.timesLabel.text = String(tree.getCurTimes());
    this.coinLabel.text = bare ? '-' : getValueStr(cfg.getCoin(this.nextShake));
    this.costLabel.text = bare ? SN.GS('fuli_cashtree_max_times') : price > 0 ? price + SN.GS('gold') : SN.GS('mianfei');
    this.shakeBtn.enabled = !bare;
    tapMeans(this.shakeBtn, price);
    // A factor of 1 is the plain amount, so the label appears from 2 on.
    this.criticalLabel.visible = tree.getCriticalTimes() > 1;
    this.criticalLabel.text = criticalText(tree.getCriticalTimes());
    this.switchDotImg(this.shakeBtn, tree.getCurTimes() === 0);
    this.switchDotImg(this.chestBtn, tree.canOpenChest());
  }
  private shake(): void {
    // The price is read again at the tap, and the request goes out only from the callback of
    // payGold.
    const price = FuliCashTreeCfg.ins().getCostGold(this.nextShake);
    payGold(price, () => this.requestOnce(Net.NetMsg_WELFARE_WelfareCashTreeShake, undefined));
  }
}

const criticalText = (times: number): string => SN.GS('fuli_cashtree_critical').replace('NUM', String(times));
