import { Panel_BaseReconnectUI } from '../ids/panels';
import { Scene_Account, Scene_LoadingWX, Scene_Main } from '../ids/scenes';
import type { DisplayEvent } from '../platform/events';
import { Clock } from '../platform/Clock';
import { BaseParam } from './BaseParam';
import { BCUtil } from './BCUtil';
import { type GAProxy, gaproxy } from './gaproxy';
import { H5NetMgr } from './H5NetMgr';
import { MainMod_Loaded, MainMod_Loading } from './loading/LoadingMainModLayer';
import { Layer_Login } from './login/layers';
import { LoginLogic } from './login/LoginLogic';
import { Op_CreateRole, Op_EnterGame, OPTimeCtrl } from './OPTimeCtrl';
import { PlatformUtil } from './PlatformUtil';
import type { Scene } from './Scene';
import { SceneMgr } from './SceneMgr';
import { SN } from './SN';
import { BaseReconnectUI } from './ui/BaseReconnectUI';
import { BaseUILayerMgr } from './ui/BaseUILayerMgr';
import { SMsgTipMgr } from './ui/SMsgTipMgr';

export interface MainMod {
  /** Puts its own `gaproxy` in this one's place and drives the frames from now on. */
  startMainMod(): void;
}
const RETRY_MS = 1000;
/** The server and this client no longer speak alike. */
const STATUS_PROTOCOL: readonly number[] = [22, 36];

/** Answers the login module until the main one is there, and brings that in. */
export class BootProxy implements GAProxy {
  #state = 0;
  #main: MainMod | null = null;
  #isStarting = false;
  /** Enters when the main module can let it in. */
  #roleId: number | string | null = null;

  /** `started` ends what only the login module's time needs. */
  constructor(
    private readonly importMainMod: () => Promise<MainMod>,
    private readonly started: () => void,
  ) {}

  initProxy(): void {
    const root = SceneMgr.ins().getRoot();
    if (root) SMsgTipMgr.ins().attach(root);
  }
  onConnect(): void {}
  /** A close follows. */
  onSocketIOError(): void {}
  onMessage(): void {}
  /** Back to the choice of a server. */
  onDisconnect(): void {
    this.#roleId = null;
    OPTimeCtrl.ins().clearTime(Op_EnterGame);
    OPTimeCtrl.ins().clearTime(Op_CreateRole);
    const chooseServer = (): void => PlatformUtil.switchToEnterGame();
    const data = BaseReconnectUI.toConfirmData(SN.GS('disconnect_switch_to_serverlist'), null, chooseServer);
    BaseUILayerMgr.ins().loadUILayer(Panel_BaseReconnectUI, data);
  }
  onInvalidStatus({ data }: DisplayEvent<{ statusID: number }>): void {
    if (STATUS_PROTOCOL.includes(data.statusID)) BCUtil.openRestartModal();
  }

  /** It can't start without its tables; those of mini-games come with the loading scene of the world. */
  getMainModState(): number {
    const isWaiting = !BaseParam.LOADED_CNF_GRP && !PlatformUtil.isUseLoadingWXScene();
    return this.#state === MainMod_Loaded && isWaiting ? MainMod_Loading : this.#state;
  }
  loadMainMod(): void {
    if (this.#state) return;
    this.#state = MainMod_Loading;
    this.importMainMod().then(
      (main) => {
        this.#main = main;
        this.#state = MainMod_Loaded;
      },
      (error: unknown) => {
        console.error('BootProxy.loadMainMod', error);
        this.#state = 0;
        Clock.ins().after(RETRY_MS, () => this.loadMainMod());
      },
    );
  }
  initMainMod(): void {
    if (this.#isStarting) return;
    this.#isStarting = true;
    this.#startWithTables();
  }
  #startWithTables(): void {
    if (!BaseParam.LOADED_CNF_GRP) return Clock.ins().nextFrame(() => this.#startWithTables());
    this.started();
    this.#main?.startMainMod();
    gaproxy().initMainMod();
    if (this.#roleId !== null) gaproxy().loginClient(this.#roleId);
  }
  /** Asked here only while the tables are missing. */
  loginClient(roleId: number | string): void {
    this.#roleId = roleId;
    if (BaseParam.RUNNING_SCENE_TYPE !== Scene_LoadingWX) this.loadScene(Scene_Main, null, true);
  }

  loadScene(type: number, data: unknown = null, useLoadingWXScene = false): void {
    SceneMgr.ins().loadScene(type, data, [], [], useLoadingWXScene);
  }
  switchScene(type: number, data: unknown = null): void {
    SceneMgr.ins().switchScene(type, data);
  }
  switchAccountSceneLayer(layer: number, data: unknown = null): void {
    SceneMgr.ins().switchAccountSceneLayer(layer, data);
  }
  switchToAccountScene(layer: number): void {
    this.switchScene(Scene_Account, { layer_type: layer });
  }
  getRunningScene(): Scene | null {
    return SceneMgr.ins().getRunningScene();
  }
  clearUICache(): void {}
  doExitGame(_force: boolean, layer: number): void {
    LoginLogic.clearLastServer();
    LoginLogic.clearGameRoleList();
    LoginLogic.clearCurServer();
    H5NetMgr.disconnectAll();
    if (SceneMgr.ins().getRunningSceneType() === Scene_Account) this.switchAccountSceneLayer(layer || Layer_Login);
  }
  addMsgTip(text: string): void {
    SMsgTipMgr.ins().addMsgTip(text);
  }

  // Nobody pays before a role plays.
  genPayInfo = (): object => ({});
  genPayPrepareParam = (): object => ({});
  genTestRechargeParam = (): object => ({});
  genPayLoginInfo = (): object => ({});
  genUploadRoleInfo = (): object => ({});
  isNeedRechargeGuide = (): boolean => false;
  gotoRechargeGuide = (then: () => void): void => then();
}
