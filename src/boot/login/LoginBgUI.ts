/*
 * Fills the log-in background with picture, logo and version text, and lets go of the start-up
 * splash shortly after. Taps on the tip group are counted, and the count drives the page flag
 * WHITELISTOPEN, which EnterGameUI reads when a server is in maintenance.
 */
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { BCUtil } from '../BCUtil';
import { showLogo, showPicture } from '../loading/BarsLayer';
import { PanelBase } from '../PanelBase';
import { pageFlags } from '../platform/page';
import { PlatformUtil } from '../PlatformUtil';
import { adaptLoginScreen } from '../ui/adaptScreen';
import { VerNoCfg } from './VerNoCfg';

const SPLASH_RELEASE_MS = 100;
/** So many taps on the version let testers enter servers in maintenance. */
const TESTER_TAPS = 3;

/** The picture behind the log-in, with the version. */
export class LoginBgUI extends PanelBase {
  readonly pskinName = 'loginBgUISkin';
  declare bgGrp: Group;
  declare tipGrp: Group;
  declare verLabel: Label;
  declare verTipLabel1?: Label;
  declare verTipLabel2?: Label;
  declare loginBgImg: Image;
  declare logoImg?: Image;
  private _testCount = 0;

  protected override initCommon(): void {
    adaptLoginScreen(this.tipGrp, this.bgGrp);
    this.verLabel.text = `v${VerNoCfg.ins().getVersion()}`;
    this.verLabel.visible = !PlatformUtil.isGameVerHidden();
    const colour = PlatformUtil.getVerTipColor();
    if (colour) this.verLabel.strokeColor = colour;
    this.tipGrp.on(Ev_Tap, () => this.countTap());
    showPicture(this.loginBgImg, PlatformUtil.getLoadingBgTex(), PlatformUtil.getLoadingBgImg());
    showLogo(this.logoImg);
    BCUtil.initVerTip(this);
    Clock.ins().after(SPLASH_RELEASE_MS, releaseSplash); // also when the player is further by then
  }
  private countTap(): void {
    this._testCount++;
    // Only the exact count opens the flag: taps one and two leave it false, the third sets it true
    // and a fourth makes it false again. The count starts anew with each panel.
    pageFlags().WHITELISTOPEN = this._testCount === TESTER_TAPS;
    console.log('LoginBgUI.uiCompHandler', this._testCount, pageFlags().WHITELISTOPEN);
  }
}

/**
 * The callback is taken out of the page flags before it is called, so a second background panel
 * finds null and does not release the splash twice.
 */
function releaseSplash(): void {
  const release = pageFlags().START_LOADING_UI_RELEASE;
  pageFlags().START_LOADING_UI_RELEASE = null;
  release?.();
}
