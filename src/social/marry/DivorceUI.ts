/*
 * Shows a remainder that MarryUtil writes into the label, and sends the divorce once the player
 * has confirmed it. Nothing is sent by the tap itself: it only asks, and agreeing closes the panel
 * and then makes the request.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { askWhile } from '../../common/tip/confirm';
import { NetMsg_MARRY_Divorce } from '../../ids/netMessages';
import { escapeText } from '../../platform/text/markup';
import type { Button, Label } from '../../platform/ui/controls';
import { MarryMgr } from './MarryMgr';
import { MarryUtil } from './MarryUtil';

export class DivorceUI extends PanelUILayer {
  readonly pskinName = 'divorceUISkin';
  declare bgComp: BgComp;
  declare remainderLabel: Label;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.confirmBtn, () => this.ask());
  }
  protected override refresh(): void {
    MarryUtil.showRemainder(this.remainderLabel);
  }
  private ask(): void {
    const mgr = MarryMgr.ins();
    const mateId = mgr.getMateId();
    // The name is escaped because it goes into markup. A function supplies it, so that a `$&` in a
    // name is not taken for a replacement pattern.
    const msg = SN.GS('marry_divorce_confirm').replace('NAME', () => escapeText(mgr.getMateName()));
    const divorce = (): void => {
      this.close();
      NetMsgHdlr.ins().requestMsg(NetMsg_MARRY_Divorce, undefined);
    };
    // The question is given only as long as the mate is the one noted at the tap, so the answer
    // can't apply to another marriage.
    askWhile(this, () => (mgr.isMate(mateId) ? { msg, confirmFunc: divorce } : undefined));
  }
}
