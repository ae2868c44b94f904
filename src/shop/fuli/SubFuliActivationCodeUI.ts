/*
 * Trades a typed code for a gift. The button and the submit event of the input both end in
 * exchange(), which sends the text only when there is some. The answer does not touch the page
 * directly: the message in redrawsOn brings refresh(), which asks MarketingActivityMgr whether the
 * gift is taken.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { Func_AttendGift } from '../../ids/functions';
import { NetMsg_ACTIVITY_ExchangeByCode, NetMsg_ACTIVITY_onExchangeByCodeNty } from '../../ids/netMessages';
import { Ev_Submit } from '../../platform/events';
import type { Button, Image, TextInput } from '../../platform/ui/controls';
import { MarketingActivityMgr } from '../marketing/MarketingActivityMgr';

/** A gift for a code. */
export class SubFuliActivationCodeUI extends PanelUILayer {
  readonly pskinName = 'subFuliActivationCodeUISkin';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onExchangeByCodeNty];
  declare bgImg: Image;
  declare codeInput: TextInput;
  declare drawBtn: Button;
  declare hasDrawImg: Image;

  protected override initCommon(): void {
    this.bgImg.source = FuncUtil.canFuncShowInSdk(Func_AttendGift) ? 'resource/ui/bg/jihuomadatu.png' : 'resource/ui/bg/jihuomadatu2.png';
    this.codeInput.prompt = SN.GS('h5_please_input_code');
    this.bindTap(this.drawBtn, () => this.exchange());
    this.codeInput.on(Ev_Submit, () => this.exchange());
  }
  protected override refresh(): void {
    // Button and picture hang on this one flag, so exactly one of them is visible at a time.
    const taken = MarketingActivityMgr.ins().isDrawActivationGift();
    this.drawBtn.visible = !taken;
    this.hasDrawImg.visible = taken;
  }
  private exchange(): void {
    const code = this.codeInput.text;
    if (code) this.requestOnce(NetMsg_ACTIVITY_ExchangeByCode, { code });
    else SN.AMTK('h5_please_input_true_code');
  }
}
