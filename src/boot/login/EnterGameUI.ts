/*
 * Shows the server about to be entered beside the newest one, and takes the player into the
 * former. The choice comes from the data handed in, from stored servers or from later answers, and
 * is held in selServerData, which doEnter reads. Where the last server has to be asked for, that
 * question goes before the one for the latest, so that a returning player's own server is
 * preferred. Entering asks for fresh server data before _enter stores the address and starts
 * LoginLogic.authEntry. Answers may come after the panel has closed, so the callbacks check closed
 * first.
 */
import { PhpUtil } from '../../engine/PhpUtil';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Panel_LoginNoticeUI, Panel_UserProtoUI } from '../../ids/panels';
import { Sound_MainMusic } from '../../ids/sounds';
import type { Timer } from '../../platform/Clock';
import { keepStatics } from '../../platform/single';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { BCUtil } from '../BCUtil';
import { gaproxy } from '../gaproxy';
import { PanelBase } from '../PanelBase';
import { isSet, pageFlags } from '../platform/page';
import { PlatformUtil } from '../PlatformUtil';
import { SN } from '../SN';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import { shiftContent } from '../ui/adaptScreen';
import { BaseUILayerMgr } from '../ui/BaseUILayerMgr';
import { ScaleMode_Wider, UILayerParam } from '../UILayerParam';
import type { AccountData } from './AccountScene';
import { Layer_ServerList } from './layers';
import { LoginLogic } from './LoginLogic';
import type { LastServer, ServerRecord } from './logic/servers';

const MUSIC_DELAY_MS = 300;
/** The panel does not wait longer for the player's last server. */
const LAST_SERVER_MS = 3000;
/** After so long the player may try again. */
const ENTERING_MS = 4000;

/** The chosen server, and the way into it. */
export class EnterGameUI extends PanelBase<AccountData | null> {
  /** Known for the rest of the run. */
  static LATEST_SERVER_NAME = '';
  /** The account that was shown the agreement; it does not open again each time he comes back from the server list. */
  private static agreedAccount: string | null = null;
  readonly pskinName = 'enterGameUISkin';
  declare uiGrp: Group;
  declare srvGrp: Group;
  declare labelLatestServer: Label;
  declare labelSelServer: Label;
  declare btnEnterGame: Button;
  declare btnSelectServer: Button;
  declare btnNotice: Button;
  declare btnUserProto: Button;
  private selServerData: ServerRecord | null = null;
  private lastLoginServerData: LastServer | null = null;
  /**
   * Set when the latest server is first asked for; from then on showLatestServer may also select
   * it.
   */
  private _init_latest_server = false;
  private mayTryAgain?: Timer;
  /** Goes up with each answer that counts. */
  private answers = 0;
  private readonly _maintain_complete_and_restart = !!this.data?.maintain_complete_and_restart;

  constructor(data: AccountData | null) {
    super(data);
    console.log('EnterGameUI');
    this.selServerData = data?.serverData ?? null;
    if (PlatformUtil.hasMiniGameSDK()) PhpStatisticsUtil.delayPost_BeforeRegister('login_register_interface');
    PhpStatisticsUtil.delayPost_BeforeRegister('enter_game_interface');
    PhpStatisticsUtil.post_FinishRegister();
    if (PlatformUtil.hasNativeSDK()) this.after(MUSIC_DELAY_MS, () => IntfcProxy.getSoundMgr().playBGMusic(Sound_MainMusic));
  }

  override adaptScreen(): void {
    const { ADAPT_SCREEN, SCALE_MODE, LOGIC_WIDTH, DEF_LOGIC_WIDTH } = UILayerParam;
    if (!ADAPT_SCREEN) return;
    const buttons = [this.btnNotice, this.btnUserProto];
    const x = PlatformUtil.getNoticeBtnPosX();
    // A position of 0 from the platform leaves the buttons where they stand.
    if (x) for (const button of buttons) button.x = x;
    // On a wider stage both buttons move right by the extra width: a LOGIC_WIDTH of 800 against a
    // default of 720 adds 80.
    if (SCALE_MODE === ScaleMode_Wider) for (const button of buttons) button.x += LOGIC_WIDTH - DEF_LOGIC_WIDTH;
    shiftContent(this.uiGrp, 0.5);
  }
  protected override initCommon(): void {
    this.adaptScreen();
    this.bindTap(this.btnEnterGame, () => this.doEnter());
    this.bindTap(this.btnSelectServer, () => gaproxy().switchAccountSceneLayer(Layer_ServerList));
    this.srvGrp.visible = PlatformUtil.isServerListShow();
    this.labelLatestServer.text = EnterGameUI.LATEST_SERVER_NAME;
    this.initSelServer();
    this.initLastLoginServer();
    this.initTextButtons();
    if (this._maintain_complete_and_restart) BCUtil.openRestartModal();
    // With automatic role creation and no latest server known yet, the panel stays hidden. It
    // appears when a last server turns up, the wait for one runs out, nothing can be entered, or
    // the server is in maintenance.
    if (PlatformUtil.isNewUserAutoCreateRole() && !EnterGameUI.LATEST_SERVER_NAME) this.uiGrp.visible = false;
  }
  override update_1min(_dt: number): void {
    LoginLogic.getLatestServerAsync(false, (server) => server && !this.closed && this.showLatestServer(server));
  }

  private initTextButtons(): void {
    this.bindTap(this.btnNotice, () => BaseUILayerMgr.ins().loadUILayer(Panel_LoginNoticeUI));
    this.bindTap(this.btnUserProto, () => BaseUILayerMgr.ins().loadUILayer(Panel_UserProtoUI));
    this.btnNotice.visible = PlatformUtil.canShowLoginNotice();
    this.btnUserProto.visible = PlatformUtil.canShowUserProto();
  }
  /**
   * The server handed in wins, then the current one if its id is not 0, then the stored last one.
   * If all are missing, the enter button stays disabled until an answer brings a server.
   */
  private initSelServer(): void {
    const current = LoginLogic.getCurServer();
    this.selectServer(this.selServerData ?? (current.id ? current : LoginLogic.getLastServer()));
  }
  /**
   * Keeps the record, its label and the enter button in step; change selServerData through here
   * once the panel is built.
   */
  private selectServer(server: ServerRecord | null): void {
    this.selServerData = server;
    this.labelSelServer.text = server?.name ?? '';
    this.btnEnterGame.enabled = !!server;
  }

  /**
   * A stored last server is enough when it names no other account and neither automatic role
   * creation nor isShenhe applies. Otherwise the server is asked for, with a time limit.
   */
  private initLastLoginServer(): void {
    const last = LoginLogic.getLastServer();
    // A stored record without an account counts as the player's own.
    const isOthers = !!last?.account && last.account !== LoginLogic.getCurLoginServerAccount();
    if (last && !isOthers && !PlatformUtil.isNewUserAutoCreateRole() && !PlatformUtil.isShenhe()) return this.initLatestServer();
    LoginLogic.getLastLoginServerAsync((server) => !this.closed && this.onLastLoginServer(server));
    // This runs even if the answer came in time; initLatestServer then returns at once, and only
    // the panel's visibility is set.
    this.after(LAST_SERVER_MS, () => {
      this.uiGrp.visible = true;
      this.initLatestServer();
    });
  }
  private onLastLoginServer(server: LastServer | null): void {
    if (server?.name) {
      this.lastLoginServerData = server;
      // A server that is already selected is not replaced by the late answer.
      if (!this.selServerData) this.selectServer(server);
      PhpStatisticsUtil.post_GetLastLoginServerSuccess();
      this.checkPopNotice();
    } else this.popUserProto();
    this.initLatestServer();
  }
  /**
   * Only one account is remembered, so going from A to B and back to A opens the agreement again.
   */
  private popUserProto(): void {
    const account = LoginLogic.getCurLoginServerAccount();
    if (!PlatformUtil.canShowUserProto() || account === EnterGameUI.agreedAccount) return;
    EnterGameUI.agreedAccount = account;
    BaseUILayerMgr.ins().loadUILayer(Panel_UserProtoUI);
  }
  /** Once, although three ways lead here. */
  private initLatestServer(): void {
    // The flag is set before the request, so the time limit and a late answer cannot both send
    // one.
    if (this._init_latest_server) return;
    this._init_latest_server = true;
    console.log('initLatestServer1');
    LoginLogic.getLatestServerAsync(true, (server) => !this.closed && this.onLatestServer(server));
  }
  /**
   * Also called each minute by update_1min, so the name stays fresh while an existing selection is
   * kept.
   */
  private showLatestServer(server: ServerRecord): void {
    this.labelLatestServer.text = EnterGameUI.LATEST_SERVER_NAME = server.name;
    if (!this.selServerData && this._init_latest_server) this.selectServer(server); // until then the player's last one may come
  }
  private onLatestServer(server: ServerRecord | null): void {
    if (server) {
      this.showLatestServer(server);
      PhpStatisticsUtil.post_GetLatestServerSuccess();
    }
    // The rest concerns automatic role creation only. A stored name of a last server means a
    // returning player, who gets the panel; otherwise doEnter uses the selection, and shows the
    // panel if the latest server did not come either.
    if (!PlatformUtil.isNewUserAutoCreateRole()) return;
    if (this.lastLoginServerData) this.uiGrp.visible = true;
    else this.doEnter(); // a new player goes straight to the making of a role
  }

  /** A notice that the player has not seen yet opens by itself. */
  private checkPopNotice(): void {
    if (!PlatformUtil.canShowLoginNotice()) return;
    const form = { ac: 'login_notice_ver', sdk_name: PlatformUtil.getSDKName() };
    PhpUtil.post(PlatformUtil.getLoginNoticeUrl(), form, (answer) => {
      const { ver, auto_pop } = answer?.data ?? {};
      // The version is compared as text, so an answer of 7 matches a stored '7'. A missing or zero
      // version opens nothing.
      if (this.closed || !ver || !isSet(auto_pop) || String(ver) === BCUtil.getNoticeVersion()) return;
      // Stored before the panel opens, so the same version does not open by itself again.
      BCUtil.setNoticeVersion(ver);
      BaseUILayerMgr.ins().loadUILayer(Panel_LoginNoticeUI);
    });
  }

  /**
   * Reached by a tap or directly from onLatestServer. The chosen record is held in a local
   * constant, because selServerData may change before the answer arrives.
   */
  doEnter(): void {
    const chosen = this.selServerData;
    if (!chosen) return void (this.uiGrp.visible = true);
    this.showEntering(true);
    LoginLogic.setOriServerId(chosen.id);
    console.log('btnEnterGame1 latest_server_ver:', LoginLogic.getLatestServerVer(), ' last_server_ver:', LoginLogic.getLastServerVer());
    console.log('btnEnterGame2');
    const { answers } = this;
    const answered = (server: ServerRecord | null): void => {
      // Two taps without an answer both hold answers as 0. The first reply raises it to 1, so the
      // second finds 0 against 1 and is dropped.
      if (this.closed || answers !== this.answers) return; // a former tap has been answered, and leads into the game already
      this.answers++;
      this.onServerData(server, chosen);
    };
    LoginLogic.getServerDataBySidAsync(answered, null, chosen.id);
  }
  /** Without an answer the client tries what it knows. */
  private onServerData(server: ServerRecord | null, chosen: ServerRecord): void {
    const { WHITELISTOPEN } = pageFlags();
    console.log('btnEnterGame3', server, WHITELISTOPEN);
    // Maintenance stops the entry unless WHITELISTOPEN is set. The panel is made visible because
    // an automatic entry may have come here while it was hidden.
    if (server && isSet(server.maintain) && !WHITELISTOPEN) {
      this.uiGrp.visible = true;
      this.showEntering(false);
      return SN.AMTK('server_maintain');
    }
    // A reply without a host is passed over as a whole, so id, name, host and port all come from
    // the same record.
    const { id, name, host, port } = server?.host ? server : chosen;
    this._enter(id, name, host, port);
  }
  private _enter(id: number, name: string, host: string, port: number): void {
    const { TEST_HOST, TEST_PORT, TEST_SRV_ID } = pageFlags();
    console.log('EnterGameUI._enter1 srvId:', id, name, host, port, TEST_HOST, TEST_PORT, TEST_SRV_ID);
    // The test address counts only when host and port are both set; TEST_SRV_ID replaces the id
    // independently of them.
    const [toHost, toPort] = TEST_HOST && TEST_PORT ? [TEST_HOST, TEST_PORT] : [host, port];
    console.log('EnterGameUI._enter2 srvHost:', toHost, toPort);
    // Switched off before the hand-over, so that automatic entry is not repeated when this panel
    // is built again.
    PlatformUtil.setNewUserAutoCreateRole(false);
    // The current server must be stored before authEntry, which is given no address of its own.
    LoginLogic.setCurServer(TEST_SRV_ID || id, name, toHost, toPort);
    LoginLogic.authEntry();
  }
  private showEntering(isEntering: boolean): void {
    this.btnEnterGame.enabled = !isEntering;
    this.btnEnterGame.label = SN.GS(isEntering ? 'login_entering' : 'login_enter');
    // An older timer would cut a newer wait short. After a tap at 0 s, a refusal at 1 s and a tap
    // at 2 s, it would enable the button at 4 s instead of 6 s.
    this.mayTryAgain?.stop();
    if (isEntering) this.mayTryAgain = this.after(ENTERING_MS, () => this.showEntering(false));
  }
}
keepStatics(EnterGameUI);
