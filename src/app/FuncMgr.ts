import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { PlatformUtil } from '../boot/PlatformUtil';
import { Func_CQZD, Func_OneYuanGift } from '../ids/functions';
import { keepStatics, singleState } from '../platform/single';
import { RoleMgr } from '../role/RoleMgr';
import { isFuncHidden } from '../shop/paid';
import { FuncCfg } from './FuncCfg';
import { FuncUtil } from './FuncUtil';
import { NetTimer } from './NetTimer';

/** What the server says about one function; 0 leaves the table's value. */
export interface FuncInfo {
  funcId: number;
  lv: number;
  vipLv: number;
  openDays: number;
}

const NOT_AHEAD = { lv: 0, vip: 0, days: 0 };

/** Decides whether a feature's buttons, panels and badges exist for the player. */
export class FuncMgr {
  static ins = singleState(() => new FuncMgr());
  /** Makes every function visible; its level and day still count. */
  static OPEN_ALL_FUNC = false;
  private _funcInfos: readonly FuncInfo[] = [];
  /** A function whose forenotice is shown at log-in. */
  private _funcId = 0;

  setFuncInfos = (infos: readonly FuncInfo[]): void => void (this._funcInfos = infos);
  getOpenLv = (funcId: number): number => this.#info(funcId)?.lv ?? 0;
  getOpenVip = (funcId: number): number => this.#info(funcId)?.vipLv ?? 0;
  getOpenDay = (funcId: number): number => this.#info(funcId)?.openDays ?? 0;
  setFuncId = (funcId: number): void => void (this._funcId = funcId);
  getFuncId = (): number => this._funcId;

  isFuncOpen(funcId: number): boolean {
    if (!FuncCfg.ins().has(funcId) || !FuncCfg.ins().isVisible(funcId)) return false;
    if (funcId === Func_OneYuanGift && !FuncUtil.canOneYuanGiftShow()) return false;
    if (isFuncHidden(funcId) || (PlatformUtil.isWXIOS() && !mayPayOnIos(funcId))) return false;
    const day = FuncUtil.getOpenDay(funcId);
    if (day > 0 && funcId === Func_CQZD && KaifuActivityMgr.ins().getOpenServerDays() === FuncUtil.GUILDWAR_OPEN_DAY) return false;
    return isReached(funcId, day);
  }
  /** Shows a function ahead of its opening: as if the role and the server were that much further. */
  isFuncAdvanceDisplay(funcId: number, lv = 0, vip = 0, days = 0): boolean {
    return isReached(funcId, FuncCfg.ins().getOpenDay(funcId), { lv, vip, days });
  }
  isVisibleByOpenDay(funcId: number): boolean {
    return KaifuActivityMgr.ins().getOpenServerDays() >= FuncCfg.ins().getOpenDay(funcId);
  }

  clear(): void {
    this._funcInfos = [];
    this._funcId = 0;
  }
  #info(funcId: number): FuncInfo | undefined {
    for (const info of this._funcInfos) if (info.funcId === funcId) return info;
    return undefined;
  }
}
keepStatics(FuncMgr);

/** The server's day first; then the role's level, or its VIP level where that counts too. */
function isReached(funcId: number, day: number, ahead = NOT_AHEAD): boolean {
  if (day > 0 && KaifuActivityMgr.ins().getOpenServerDays() + ahead.days < day) return false;
  const vip = FuncCfg.ins().getOpenVip(funcId);
  const byLv = RoleMgr.ins().getLv() + ahead.lv >= FuncCfg.ins().getOpenLv(funcId);
  return byLv || (vip > 0 && RoleMgr.ins().getVip() + ahead.vip >= vip);
}

/** iOS mini-games hide what is paid for from new players: by level in mode 1, by the role's age in mode 2. */
function mayPayOnIos(funcId: number): boolean {
  const mode = PlatformUtil.getWXKDPAY_IOSMODE();
  const lv = FuncCfg.ins().getWxPayOpenLv(funcId);
  if (mode === 1 && lv) return RoleMgr.ins().getLv() >= (PlatformUtil.getWXPayOpenLv() || lv);
  const minutes = FuncCfg.ins().getWxPayRegMin(funcId);
  if (mode !== 2 || !minutes) return true;
  return NetTimer.ins().getServerTime() - RoleMgr.ins().getCreateTime() >= (PlatformUtil.getWXPayRegMin() || minutes) * 60;
}
