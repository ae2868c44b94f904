import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { LocalMsg_SYSFORENOTICETIP_CHECK_CACHE, LocalMsg_SYSFORENOTICETIP_PAUSE } from '../../ids/localMessages';
import { NetMsg_FUNCNOTICE_onFuncForenoticeRewardNty, NetMsg_PLAYER_onRoleFuncOpenSetNty } from '../../ids/netMessages';
import { Panel_SysForenoticeTipUI, Panel_SysForenoticeUI } from '../../ids/panels';
import { Scene_Main } from '../../ids/scenes';
import { RoleMgr } from '../../role/RoleMgr';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { openInTurn, PopupQueue } from '../../app/popups';
import { SysForenoticeCfg } from '../../app/sys/SysForenoticeCfg';
import { SysForenoticeMgr } from '../../app/sys/SysForenoticeMgr';
import { SysForenoticeUtil } from '../../app/sys/SysForenoticeUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { scale } from '../fit';
import { HudSection } from './HudSection';
import { SYSFORE_NOTICE_TIP_PAUSE_INTERVAL } from './values';

/** Forenotices whose model or picture does not fit the frame as it is. */
const MODEL_SCALED = [34, 71, 72, 77, 78];
const SMALLER = 142;
const SMALL_PICTURE = 327;

/** The next function to unlock: what it is, from which level on, and its reward once it is open. */
export class Forenotice extends HudSection {
  /** What is shown. */
  private _sysforenotice_id = -1;
  /** Server time at which the tips were last put off. */
  private _sysforeNoticeTipPauseTick = 0;
  /** A tip that waits for the end of the pause, and for its turn. */
  private _cacheSysforeNoticeTipData: { sysForenoticeId: number } | null = null;
  private forenoticeMcCompGrp!: McCompGrp;

  initForenoticeGrp(): void {
    const { hud } = this;
    hud.bindTap(hud.forenoticeGrp, () => {
      const id = SysForenoticeUtil.getSysForenoticeId();
      if (id > 0) openPanel(Panel_SysForenoticeUI, { sysforenotice_id: id });
    });
    this.forenoticeMcCompGrp = this.createFigure();
    UIUtil.addMcToGrp(hud.forenoticeParticleGrp2, 'UI_165');
    this.autoLoadForenoticeTip();
    this.loginLoadSysforenoticeTipUI();
  }
  private createFigure(): McCompGrp {
    const { forenoticeMcGrp } = this.hud;
    const figure = new McCompGrp(RoleMgr.ins().getProfession());
    figure.x = forenoticeMcGrp.width / 2;
    figure.y = forenoticeMcGrp.height;
    figure.scaleX = -1;
    figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI3, AuxJinglingCfg.JINGLING_OFFSET_Y_UI3);
    return forenoticeMcGrp.addChild(figure);
  }

  refreshForenoticeGrp(): void {
    const { hud } = this;
    if (hud.scene_type !== Scene_Main) return;
    hud.refreshGrpVisible(); // knows also of the panels and battles that hide the group
    const id = SysForenoticeUtil.getSysForenoticeId();
    if (id <= 0 || !PlatformUtil.isForenoticeGrpShow() || id === this._sysforenotice_id) return;
    this._sysforenotice_id = id;
    hud.forenoticeLvLabel.text = FuncCfg.ins().getOpenLv(id) + SN.GS('forenotice_open_lv');
    hud.forenoticeNameLabel.text = SysForenoticeCfg.ins().getName(id);
    this.fitShow(id);
    SysForenoticeUtil.initShow(id, this.forenoticeMcCompGrp, hud.forenoticeImg, hud.forenoticeParticleGrp);
  }
  private fitShow(id: number): void {
    const { forenoticeMcGrp, forenoticeImg } = this.hud;
    scale(id === SMALL_PICTURE ? 0.6 : 1, forenoticeImg);
    if (MODEL_SCALED.includes(id)) scale(AuxUtil.getAuxModelScale(0), forenoticeMcGrp);
    else if (id !== SMALL_PICTURE) scale(id === SMALLER ? 0.8 : 1, forenoticeMcGrp);
  }

  /** The HUD is there: a reward that waits is offered. */
  autoLoadForenoticeTip(): void {
    const id = SysForenoticeUtil.getSysForenoticeId();
    if (id > 0 && !SysForenoticeCfg.ins().getIsPopup(id) && SysForenoticeMgr.ins().isCanDraw(id)) this.openTip(id);
  }
  /** The server names the function that it wants announced at log-in. */
  loginLoadSysforenoticeTipUI(): void {
    const cfg = SysForenoticeCfg.ins();
    const id = FuncMgr.ins().getFuncId();
    if (!cfg.getIdsSortedByLv().includes(id) || !cfg.getIsPopup(id)) return;
    FuncMgr.ins().setFuncId(0); // or the HUD of every later scene would announce it again
    this.openTip(id);
  }
  /** The level has risen. */
  refreshSysNoticeDrawReward(): void {
    const id = SysForenoticeUtil.getSysForenoticeId();
    if (id <= 0 || !SysForenoticeMgr.ins().isCanDraw(id)) return;
    const mgr = UILayerMgr.ins();
    if (!SysForenoticeCfg.ins().getIsPopup(id)) {
      if (!mgr.hasUILayer(Panel_SysForenoticeTipUI)) this.openTip(id);
    } else if (hasJustOpened(id) && !mgr.hasUILayer(Panel_SysForenoticeUI)) openInTurn(Panel_SysForenoticeUI, { sysforenotice_id: id });
  }

  private openTip(sysForenoticeId: number): void {
    this._cacheSysforeNoticeTipData = { sysForenoticeId };
    this.checkCache();
  }
  /** Opens what was put off, if its time has come and its reward has not been drawn elsewhere meanwhile. */
  checkCache(): void {
    const data = this._cacheSysforeNoticeTipData;
    if (!data) return;
    if (SysForenoticeMgr.ins().isGot(data.sysForenoticeId)) return void (this._cacheSysforeNoticeTipData = null);
    const paused = NetTimer.ins().getServerTime() - this._sysforeNoticeTipPauseTick < SYSFORE_NOTICE_TIP_PAUSE_INTERVAL;
    if (paused || !PopupQueue.ins().isFree()) return;
    this._cacheSysforeNoticeTipData = null;
    openPanel(Panel_SysForenoticeTipUI, data);
  }

  override listen(): void {
    this.hud.addNetMsgHdlr(NetMsg_FUNCNOTICE_onFuncForenoticeRewardNty, () => this.refreshForenoticeGrp());
    this.hud.addNetMsgHdlr(NetMsg_PLAYER_onRoleFuncOpenSetNty, () => {
      this._sysforenotice_id = -1; // its level may be another one now
      this.refreshForenoticeGrp();
      this.loginLoadSysforenoticeTipUI(); // the push may come after the HUD is built
    });
    this.hud.addLocalMsgListener(LocalMsg_SYSFORENOTICETIP_PAUSE, () => (this._sysforeNoticeTipPauseTick = NetTimer.ins().getServerTime()));
    this.hud.addLocalMsgListener(LocalMsg_SYSFORENOTICETIP_CHECK_CACHE, () => this.checkCache());
  }
}

/** With the level that the role has reached, or one that it has passed on the way there. */
function hasJustOpened(funcId: number): boolean {
  const openLv = FuncCfg.ins().getOpenLv(funcId);
  return openLv > RoleMgr.ins().getLvLast() && openLv <= RoleMgr.ins().getLv();
}
