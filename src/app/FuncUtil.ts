import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { LoginLogic } from '../boot/login/LoginLogic';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import { Func_CQZD, Func_GuildWar, Func_KuafuFishery, Func_WeiduanWeekCard } from '../ids/functions';
import type { SceneNode } from '../platform/SceneNode';
import { FuncCfg } from './FuncCfg';
import { FuncMgr } from './FuncMgr';

/** Function checks that tell the player why not, and what depends on the channel. */
export class FuncUtil {
  /** Server days that hold whatever the table says. */
  static readonly CQZD_OPEN_DAY = 2;
  static readonly GUILDWAR_OPEN_DAY = 3;
  static readonly KUAFUFISHERY_OPEN_DAY = 1;
  /** On this platform the one-yuan gift is sold on eight servers. */
  static readonly MERROW_SERVERS = [12001, 12008];
  static readonly ONE_YUAN_SERVERS = [1998, 2010];

  static getOpenDay(funcId: number): number {
    if (funcId === Func_CQZD) return FuncUtil.CQZD_OPEN_DAY;
    if (funcId === Func_GuildWar) return FuncUtil.GUILDWAR_OPEN_DAY;
    if (funcId === Func_KuafuFishery) return FuncUtil.KUAFUFISHERY_OPEN_DAY;
    return FuncCfg.ins().getOpenDay(funcId);
  }

  static checkFuncOpen(funcId: number): boolean {
    if (FuncMgr.ins().isFuncOpen(funcId)) return true;
    SN.AMT(closedTip(funcId));
    return false;
  }
  static checkFuncOpenInShenhe(): boolean {
    if (!PlatformUtil.isShenhe()) return true;
    SN.AMTK('func_not_open');
    return false;
  }

  static isFuncShowInSdk(funcId: number): boolean {
    if (PlatformUtil.isInDevPlat()) return true;
    const types = FuncCfg.ins().getSdkTypes(funcId);
    const names = FuncCfg.ins().getSdkNames(funcId);
    if (types?.length === 0 && names?.length === 0) return true;
    return !!types?.includes(PlatformUtil.getSDKType()) || !!names?.includes(PlatformUtil.getSDKName());
  }
  static canFuncShowInSdk(funcId: number): boolean {
    if (PlatformUtil.isShenhe()) return false;
    return PlatformUtil.isDevMode() || PlatformUtil.isInDevPlat() || FuncUtil.isFuncShowInSdk(funcId);
  }
  static canOneYuanGiftShow(): boolean {
    if (PlatformUtil.isShenhe()) return false;
    if (PlatformUtil.isDevMode() || PlatformUtil.isInDevPlat()) return true;
    const merrow = PlatformUtil.getPlatName() === 'merrowh5';
    if (!merrow && PlatformUtil.isWxGame()) return true;
    const [first, last] = merrow ? FuncUtil.MERROW_SERVERS : FuncUtil.ONE_YUAN_SERVERS;
    const server = LoginLogic.getCurServerId();
    return server >= first && server <= last;
  }
  static canShowFuliWeiDuanWeekCard(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_WeiduanWeekCard) && !PlatformUtil.isWxGame();
  }

  /** Callers name the control that a function guards; the control itself shows its lock. */
  static refreshFuncNode(_funcId: number, _node: SceneNode | undefined): void {}
}

/** A function closed for another reason than its day, level or VIP level still names those, if it has any. */
function closedTip(funcId: number): string {
  const day = FuncUtil.getOpenDay(funcId);
  const lv = FuncCfg.ins().getOpenLv(funcId);
  const vip = FuncCfg.ins().getOpenVip(funcId);
  const text = SN.GS(closedTipKey(day, lv, vip));
  return text.replace('DAY', String(day)).replace('LV', String(lv)).replace('NUM', String(vip));
}
function closedTipKey(day: number, lv: number, vip: number): string {
  if (day > 0 && day > KaifuActivityMgr.ins().getOpenServerDays()) return lv > 0 ? 'func_open_day_and_lv_tip' : 'func_open_day_tip';
  if (vip > 0) return lv > 0 ? 'func_lv_or_vip_tip' : 'func_vip_tip';
  return lv > 0 ? 'func_lv_tip' : 'func_not_open';
}
