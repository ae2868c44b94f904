import { Panel_BaseReconnectUI } from '../ids/panels';
import { Scene_Account, Scene_CreateRole, Scene_Loading, Scene_LoadingMainMod, Scene_LoadingWX, Scene_Main } from '../ids/scenes';
import { Status_ProtoNotMatch_22, Status_ProtoNotMatch_36 } from '../ids/statuses';
import type { DisplayEvent } from '../platform/events';
import { Clock } from '../platform/Clock';
import { BaseParam } from './BaseParam';
import { BCUtil } from './BCUtil';
import { type GAProxy, gaproxy, MainMod_Loaded, MainMod_Loading, MainMod_None } from './gaproxy';
import { H5NetMgr, NetState_None } from './H5NetMgr';
import { Layer_Login } from './login/layers';
import { LoginLogic } from './login/LoginLogic';
import { Op_CreateRole, Op_EnterGame, OPTimeCtrl } from './OPTimeCtrl';
import { PlatformUtil } from './PlatformUtil';
import type { Scene } from './Scene';
import { SceneMgr } from './SceneMgr';
import { SN } from './SN';
import { runSteps, type Step } from './steps';
import { BaseReconnectUI } from './ui/BaseReconnectUI';
import { BaseUILayerMgr } from './ui/BaseUILayerMgr';
import { SMsgTipMgr } from './ui/SMsgTipMgr';
import { FRAME_SHARE, LOADING_SHARE, RETRY_MS } from './values';

export interface MainMod {
  /** Puts its own `gaproxy` in this one's place and drives the frames from now on. */
  startMainMod(): void;
  /** What can be done as soon as the tables are in. */
  preparations(): Step[];
}
/** The client's protocol is older than the server's. */
const STATUS_PROTOCOL: readonly number[] = [Status_ProtoNotMatch_22, Status_ProtoNotMatch_36];

/** Scenes that end only once the server has let the role in. */
const waitForServer: readonly number[] = [Scene_Loading, Scene_LoadingWX, Scene_LoadingMainMod];

/** The player has chosen a server, and makes no role there. */
const isEntering = (): boolean => H5NetMgr.ins().getNetState() !== NetState_None && SceneMgr.ins().getTopScene()?.getSceneType() !== Scene_CreateRole;

/** Answers the login module until the main one is there, and brings that in. */
export class BootProxy implements GAProxy {
  #state = MainMod_None;
  #main: MainMod | null = null;
  /** All that the tables give is made: the main module can start at once. */
  #isPrepared = false;
  #isStarting = false;
  /** The role to log in as soon as the main module has started. */
  #roleId: number | string | null = null;

  /** `stopTicks` ends the login module's frame loop, when the main module takes it over. */
  constructor(
    private readonly importMainMod: () => Promise<MainMod>,
    private readonly stopTicks: () => void,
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
    this.#endLogin();
    const chooseServer = (): void => PlatformUtil.switchToEnterGame();
    const data = BaseReconnectUI.toConfirmData(SN.GS('disconnect_switch_to_serverlist'), null, chooseServer);
    BaseUILayerMgr.ins().loadUILayer(Panel_BaseReconnectUI, data);
  }
  /** The next one may begin at once, with another role. */
  #endLogin(): void {
    this.#roleId = null;
    OPTimeCtrl.ins().clearTime(Op_EnterGame);
    OPTimeCtrl.ins().clearTime(Op_CreateRole);
  }
  onInvalidStatus({ data }: DisplayEvent<{ statusID: number }>): void {
    if (STATUS_PROTOCOL.includes(data.statusID)) BCUtil.openRestartModal();
  }

  /** It can't start without what the tables give; those of mini-games come with the loading scene of the world. */
  getMainModState(): number {
    const isWaiting = !this.#isPrepared && !PlatformUtil.isUseLoadingWXScene();
    return this.#state === MainMod_Loaded && isWaiting ? MainMod_Loading : this.#state;
  }
  loadMainMod(): void {
    if (this.#state !== MainMod_None) return;
    this.#state = MainMod_Loading;
    this.importMainMod().then(
      (main) => {
        this.#main = main;
        this.#state = MainMod_Loaded;
        this.#prepare(main);
      },
      (error: unknown) => {
        console.error('BootProxy.loadMainMod', error);
        this.#state = MainMod_None;
        Clock.ins().after(RETRY_MS, () => this.loadMainMod());
      },
    );
  }
  /** A few steps a frame while the player logs in, and more once he waits for the world. */
  #prepare(main: MainMod): void {
    let steps: Step[] | undefined;
    const stop = Clock.ins().onFrame((dt) => {
      if (!BaseParam.LOADED_CNF_GRP) return;
      steps ??= main.preparations();
      runSteps(steps, isEntering() ? LOADING_SHARE : FRAME_SHARE, dt);
      if (steps.length) return;
      this.#isPrepared = true;
      stop();
    });
  }
  initMainMod(): void {
    if (this.#isStarting) return;
    this.#isStarting = true;
    this.#startPrepared();
  }
  #startPrepared(): void {
    if (!this.#isPrepared) return Clock.ins().nextFrame(() => this.#startPrepared());
    this.stopTicks();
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
    this.#endLogin();
    const scene = SceneMgr.ins().getRunningSceneType();
    if (scene === Scene_Account) this.switchAccountSceneLayer(layer || Layer_Login);
    else if (waitForServer.includes(scene)) this.switchToAccountScene(layer || Layer_Login);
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
