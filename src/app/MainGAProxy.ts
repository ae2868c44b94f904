import { BaseParam } from '../boot/BaseParam';
import { type GAProxy, MainMod_Loaded } from '../boot/gaproxy';
import type { Scene } from '../boot/Scene';
import { SceneMgr } from '../boot/SceneMgr';
import { SMsgTipMgr } from '../boot/ui/SMsgTipMgr';
import { CoinEffMgr } from '../common/CoinEffMgr';
import { openPanel } from '../common/openPanel';
import { FcTipMgr } from '../common/tip/FcTipMgr';
import { MsgTipMgr } from '../common/tip/MsgTipMgr';
import { NoticeMgr } from '../common/tip/NoticeMgr';
import { WeakNetTipMgr } from '../common/tip/WeakNetTipMgr';
import { Panel_RechargeGuideUI } from '../ids/panels';
import { Scene_Account } from '../ids/scenes';
import { Clock } from '../platform/Clock';
import type { DisplayEvent } from '../platform/events';
import { RechargeGuideUI } from '../shop/recharge/RechargeGuideUI';
import { GuideMgr } from '../task/guide/GuideMgr';
import { GameApp } from './GameApp';
import { loginRole } from './loginRole';
import * as payRecords from './payRecords';
import { SavePowerMgr } from './sys/SavePowerMgr';
import { SpTipMgr } from './sys/SpTipMgr';
import { UICacheMgr } from './UICacheMgr';
import { UILayerMgr } from './UILayerMgr';

/** Answers the login module once the main one is there. */
export class MainGAProxy implements GAProxy {
  #started = false;
  #baseMgrs = false;

  initProxy(): void {}
  onConnect(): void {}
  /** A close follows. */
  onSocketIOError(): void {}
  onMessage(): void {}
  onDisconnect(): void {
    GameApp.ins().handleGameSrvDisconnect();
  }
  onInvalidStatus(event: DisplayEvent<{ statusID: number }>): void {
    GameApp.ins().onInvalidStatus_GAME(event);
  }

  getMainModState(): number {
    return MainMod_Loaded;
  }
  loadMainMod(): void {}
  /** All preparations are done; pushes come only after the log-in. */
  initMainMod(): void {
    if (this.#started) return;
    this.#started = true;
    this.initBaseMgr();
    GameApp.ins()._miniinit = BaseParam.GAME_APP_INIT = true;
  }
  /** What lies above all scenes, from the lowest to the highest. */
  initBaseMgr(): void {
    const root = SceneMgr.ins().getRoot();
    if (this.#baseMgrs || !root) return;
    this.#baseMgrs = true;
    for (const overlay of [SavePowerMgr, MsgTipMgr, SMsgTipMgr, FcTipMgr, SpTipMgr, NoticeMgr]) overlay.ins().attach(root);
    GuideMgr.ins().initDefaultRoot(root);
    WeakNetTipMgr.ins().attach(root);
    CoinEffMgr.ins().attach(root);
    UILayerMgr.ins().watchTaps(root);
  }
  loginClient(roleId: number | string): void {
    loginRole(roleId);
  }

  loadScene(type: number, data: unknown = null, useLoadingWXScene = false): void {
    GameApp.ins().loadScene(type, data, useLoadingWXScene);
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
  clearUICache(): void {
    UICacheMgr.ins().clear();
  }
  doExitGame(force: boolean, layer: number): void {
    GameApp.ins().doExitGame(force, layer);
  }
  addMsgTip(text: string): void {
    MsgTipMgr.ins().addMsgTip(text);
  }

  genPayInfo = payRecords.genPayInfo;
  genPayPrepareParam = payRecords.genPayPrepareParam;
  genTestRechargeParam = payRecords.genTestRechargeParam;
  genPayLoginInfo = payRecords.genPayLoginInfo;
  genUploadRoleInfo = payRecords.genUploadRoleInfo;
  isNeedRechargeGuide(): boolean {
    return RechargeGuideUI.needRechargeGuide();
  }
  gotoRechargeGuide(then: () => void, left: () => void): void {
    let goesOn = false;
    openPanel(Panel_RechargeGuideUI, () => {
      goesOn = true;
      then();
    });
    const closed = (): void => Clock.ins().nextFrame(() => goesOn || left()); // the guide closes before it goes on
    const guide = UILayerMgr.ins().getUILayer(Panel_RechargeGuideUI);
    if (guide) guide.onClose(closed);
    else closed();
  }
}
