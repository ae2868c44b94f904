/*
 * Shows one announced function with its title, opening level and fc, and offers either a draw
 * button or a plain confirm button. The id in funcId drives all of it: refresh redraws from that
 * id, and showNext puts the next id there once the current reward counts as drawn. Both the answer
 * to the request and the server's notification call showNext, which closes the panel when nothing
 * more can be drawn here.
 */
import type { BgComp } from '../../boot/ui/BgComp';
import * as UIUtil from '../../common/UIUtil';
import {
  NetMsg_FUNCNOTICE_onFuncForenoticeRewardNty,
  NetMsg_FUNCNOTICE_RecFuncForenoticeReward,
  NetMsg_PLAYER_onRoleFuncOpenSetNty,
} from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { FuncCfg } from '../FuncCfg';
import { ForenoticePanel } from './ForenoticePanel';
import { SysForenoticeCfg } from './SysForenoticeCfg';
import { SysForenoticeMgr } from './SysForenoticeMgr';
import { SysForenoticeUtil } from './SysForenoticeUtil';

const GREEN = 761600;
const RED = 14352641;
/** The level's place when it stands alone. */
const LV_ALONE_X = 224;

/** What the next function will be; once it is open, its reward is drawn here. */
export class SysForenoticeUI extends ForenoticePanel<{ sysforenotice_id: number }> {
  readonly pskinName = 'sysForenoticeUISkin';
  protected override readonly redrawsOn = [NetMsg_PLAYER_onRoleFuncOpenSetNty];
  declare bgComp: BgComp;
  declare drawBtn: Button;
  declare titleImg: Image;
  /** For skins whose title is no lettering of it. */
  declare nameLabel?: Label;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare fcGrp: Group;
  declare fcLabel: Label;
  protected funcId = this.data.sysforenotice_id;
  /**
   * Where the level stands beside the fc. refreshValues needs it to move the group back after a
   * function without fc has put it at LV_ALONE_X.
   */
  private lvX = 0;

  protected override initCommon(): void {
    super.initCommon();
    this.lvX = this.lvGrp.x;
    this.bindFrame(this.bgComp);
    this.bindTap(this.confirmBtn, () => this.close());
    this.bindTap(this.drawBtn, () => this.draw());
    this.addDotImg(this.drawBtn);
    this.showDotImg(this.drawBtn);
  }
  protected override refresh(): void {
    const { funcId } = this;
    // The util gives -1 when no function is left to announce; the panel then stays as it is.
    if (funcId <= 0) return;
    super.refresh();
    const cfg = SysForenoticeCfg.ins();
    this.titleImg.source = cfg.getUiImageUrl(funcId);
    if (this.nameLabel) this.nameLabel.text = cfg.getName(funcId);
    this.drawBtn.visible = SysForenoticeMgr.ins().isCanDraw(funcId);
    // One of the two buttons shows at a time, and confirming only closes the panel.
    this.confirmBtn.visible = !this.drawBtn.visible;
    this.refreshValues(FuncCfg.ins().getOpenLv(funcId), cfg.getFc(funcId));
  }
  private refreshValues(openLv: number, fc: number): void {
    this.lvLabel.text = String(openLv);
    this.lvLabel.textColor = RoleMgr.ins().getLv() >= openLv ? GREEN : RED;
    this.fcGrp.visible = fc > 0;
    this.fcLabel.text = UIUtil.getFcValueStr(fc);
    this.lvGrp.x = fc > 0 ? this.lvX : LV_ALONE_X;
  }

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_FUNCNOTICE_onFuncForenoticeRewardNty, () => this.showNext());
  }
  private draw(): void {
    this.requestOnce(NetMsg_FUNCNOTICE_RecFuncForenoticeReward, { id: this.funcId }, () => this.showNext());
  }
  /** One reward after the other, as long as they open in this panel; the server's answer may come before the news that it is drawn. */
  private showNext(): void {
    // Of the two calls for one reward, the first that finds it drawn moves on. A second one then
    // meets the new funcId, which is not drawn yet, and stops here, so no reward is skipped.
    if (!SysForenoticeMgr.ins().isGot(this.funcId)) return;
    const next = SysForenoticeUtil.getSysForenoticeId();
    // The next id may belong to a function that is still closed and waits for its level, so being
    // next is not enough to stay open.
    if (next <= 0 || !SysForenoticeCfg.ins().getIsPopup(next) || !SysForenoticeMgr.ins().isCanDraw(next)) return this.close();
    this.funcId = next;
    this.refresh();
  }
}
