/*
 * Logs the player in through the channel's SDK or, without one, by a typed name. initCommon shows
 * the group that fits. With an SDK, begin either uses a result that is already there or starts the
 * channel's log-in, whose outcome arrives by callback or as a local message.
 */
import { LocalMsg_SDKLoginResult } from '../../ids/localMessages';
import { Clock } from '../../platform/Clock';
import { Ev_Submit } from '../../platform/events';
import type { Button, Group, Label, TextInput } from '../../platform/ui/controls';
import { Op_SDKLogin, OPTimeCtrl } from '../OPTimeCtrl';
import { PanelBase } from '../PanelBase';
import { pageFlags } from '../platform/page';
import { PlatformUtil } from '../PlatformUtil';
import { SN } from '../SN';
import { shiftContent } from '../ui/adaptScreen';
import type { AccountData } from './AccountScene';

/** The channel's log-in runs; where there is none, the player types a name. */
export class LoginUI extends PanelBase<AccountData | null> {
  readonly pskinName = 'loginUISkin';
  declare uiGrp: Group;
  declare plainGrp: Group;
  declare accountInput: TextInput;
  declare btnLogin: Button;
  declare sdkGrp: Group;
  declare stateLabel: Label;
  declare btnSdkLogin: Button;

  protected override initCommon(): void {
    shiftContent(this.uiGrp);
    const hasSDK = PlatformUtil.hasSDK();
    this.plainGrp.visible = !hasSDK;
    this.sdkGrp.visible = hasSDK;
    this.accountInput.text = this.data?.account ?? PlatformUtil.getChannelUserName();
    this.bindTap(this.btnLogin, () => this.logInByName());
    this.accountInput.on(Ev_Submit, () => this.logInByName());
    // checkAndDo holds back repeated taps; goOn clears that hold once an answer is in.
    this.bindTap(this.btnSdkLogin, () => OPTimeCtrl.ins().checkAndDo(Op_SDKLogin) && this.logInByChannel());
    if (hasSDK) Clock.ins().nextFrame(() => this.begin()); // a quick answer changes the layer
  }
  protected override regLocalMsgHdlrs(): void {
    // Only failures are handled here; a code of 0 changes nothing on this panel.
    this.addLocalMsgListener(LocalMsg_SDKLoginResult, ({ code }) => code !== 0 && this.showFailure());
  }

  private logInByName(): void {
    const name = this.accountInput.text.trim();
    if (name) PlatformUtil.loginByName(name);
    else SN.AMTK('login_account_empty');
  }

  private begin(): void {
    if (this.closed) return;
    const isLoggedIn = !!pageFlags().h5sdk_login_ret_data;
    // Cleared before use, so a result leads into the game once and a later visit to this panel
    // logs in afresh.
    pageFlags().h5sdk_login_ret_data = undefined;
    if (isLoggedIn) PlatformUtil.switchToEnterGame();
    else this.logInByChannel();
  }
  /**
   * The WX case is tested first and counts each callback as success, while the mixed one reports
   * good or bad. The plain SDKLogin gets no callback here.
   */
  private logInByChannel(): void {
    this.stateLabel.text = SN.GS('login_sdk_running');
    if (PlatformUtil.hasWXSDK()) PlatformUtil.SDKLogin_WX(() => this.goOn(true));
    else if (PlatformUtil.hasMixXYXSDK()) PlatformUtil.SDKLogin_MixXYX((good) => this.goOn(good));
    else PlatformUtil.SDKLogin();
  }
  private goOn(good: boolean): void {
    // Done before the closed check, because the time control is shared and outlives this panel.
    OPTimeCtrl.ins().clearTime(Op_SDKLogin);
    if (this.closed) return;
    if (good) PlatformUtil.switchToEnterGame();
    else this.showFailure();
  }
  private showFailure(): void {
    this.stateLabel.text = SN.GS('login_sdk_failed');
  }
}
