/*
 * Shows what the next reset costs and asks for it. The price follows from the resets counted in
 * SubQiXingLZMgr, and refresh works it out again when the game is pushed, so a tip that stays open
 * keeps up with the count. Confirming sends the reset and closes the tip at once, without waiting
 * for an answer.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillMarkup } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import { Activity_KaifuQiXingLZ_1177 } from '../../../ids/activities';
import { NetMsg_KAIFUACTIVITY_onQiXingLZNty, NetMsg_KAIFUACTIVITY_Reset } from '../../../ids/netMessages';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { SubQiXingLZCfg } from './SubQiXingLZCfg';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';

/** Asks before the stars go back onto the dial. `tipKey1` has another text, with "_free" behind its key, for when that costs nothing. */
export class QiXingLZResetTip extends PanelUILayer<{ tipKey1: string; tipKey2: string }> {
  readonly pskinName = 'qiXingLZTipUISkin';
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_onQiXingLZNty]; // a new day begins with the first price
  declare bgComp: BgComp;
  declare descLabel1: Label;
  declare descLabel2: Label;
  declare freeLabel: Label;
  declare costGrp: Group;
  declare costLabel: Label;
  declare confirmBtn: Button;
  declare cancelBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuQiXingLZ_1177));
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.confirmBtn, () => {
      requestOnce(NetMsg_KAIFUACTIVITY_Reset, undefined);
      this.close();
    });
  }
  protected override refresh(): void {
    const { tipKey1, tipKey2 } = this.data;
    // Ordinals start at 1, so after 2 resets today the price of the third is looked up. A reset
    // that no row prices gives 0, which the lines below treat as free.
    const cost = SubQiXingLZCfg.ins().getCostByResetCnt(SubQiXingLZMgr.ins().getResetCount() + 1);
    show(!cost, this.freeLabel);
    show(cost > 0, this.costGrp);
    // Written at 0 too, but costGrp is hidden then, so the number isn't seen.
    this.costLabel.text = String(cost);
    this.descLabel1.htmlText = cost ? fillMarkup(SN.GS(tipKey1), [cost]) : SN.GS(`${tipKey1}_free`);
    this.descLabel2.text = SN.GS(tipKey2);
  }
}
