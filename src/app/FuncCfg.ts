import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import { TableCfg } from '../common/TableCfg';
import { Func_WorldChat } from '../ids/functions';
import { single } from '../platform/single';
import { RoleMgr } from '../role/RoleMgr';
import { FuncMgr } from './FuncMgr';

const TABLE = 'sysbase';
/** Channels on which the world chat opens late. */
const LATE_WORLD_CHAT = { sdks: ['fandor_android', 'fandor_h5cp'], lv: 65 };

/** The features of the game by function id, and from when on each is open. */
export class FuncCfg extends TableCfg {
  static ins = single(() => new FuncCfg());

  has(funcId: number): boolean {
    return SN.CNF(TABLE)?.[funcId] !== undefined;
  }
  getName = (funcId: number): string => this.#get(funcId, 'name', '');
  getType = (funcId: number): number => this.#get(funcId, 'type', 0);
  getMainTownOrder = (funcId: number): number => this.#get(funcId, 'maintown_order', 0);
  getSdkTypes = (funcId: number): number[] | undefined => this.col(TABLE, funcId, 'sdk_types');
  getSdkNames = (funcId: number): string[] | undefined => this.col(TABLE, funcId, 'sdk_names');
  getHideSdkNames = (funcId: number): string[] | undefined => this.col(TABLE, funcId, 'hide_sdk_names');
  getWxPayOpenLv = (funcId: number): number => this.#get(funcId, 'wx_pay_open_lv', 0);
  getWxPayRegMin = (funcId: number): number => this.#get(funcId, 'wx_pay_reg_min', 0);

  /** These three as the server has them, where it differs from the table. */
  getOpenLv(funcId: number): number {
    const late = funcId === Func_WorldChat && LATE_WORLD_CHAT.sdks.includes(PlatformUtil.getSDKName());
    return FuncMgr.ins().getOpenLv(funcId) || (late ? LATE_WORLD_CHAT.lv : this.#get(funcId, 'open_lv', 0));
  }
  getOpenVip(funcId: number): number {
    return FuncMgr.ins().getOpenVip(funcId) || this.#get(funcId, 'open_vip', 0);
  }
  getOpenDay(funcId: number): number {
    return FuncMgr.ins().getOpenDay(funcId) || this.#get(funcId, 'open_day', 0);
  }

  /** Whether this channel has the function at all. */
  isVisible(funcId: number): boolean {
    if (FuncMgr.OPEN_ALL_FUNC) return true;
    if (this.#get(funcId, 'invisible', 0)) return false;
    if (PlatformUtil.isInDevPlat()) return true;
    const only = this.getSdkNames(funcId);
    if (only?.length) return only.includes(PlatformUtil.getSDKName());
    return !this.getHideSdkNames(funcId)?.includes(PlatformUtil.getSDKName());
  }

  /** What a level-up opens, by the table alone; `from`: the first new level, where several came at once. */
  checkLvTriggerNewFuncIds(lv: number, from = lv): number[] {
    return this.ids(TABLE).filter((id) => {
      const opensAt = this.#get(id, 'open_lv', 0);
      return opensAt >= from && opensAt <= lv;
    });
  }
  /** The same without what still waits for its day or was open by VIP already. */
  checkLvTriggerNewFuncIds2(lv: number, from = lv): number[] {
    return this.checkLvTriggerNewFuncIds(lv, from).filter((id) => {
      const vip = this.#get(id, 'open_vip', 0);
      return this.#dayReached(id) && (vip === 0 || vip > RoleMgr.ins().getVip());
    });
  }
  /** What a VIP level opens ahead of the role's level; `from`: as above. */
  checkVipTriggerNewFuncIds(vip: number, from = vip): number[] {
    return this.ids(TABLE).filter((id) => {
      const opensAt = this.#get(id, 'open_vip', 0);
      return opensAt >= from && opensAt <= vip && this.#get(id, 'open_lv', 0) > RoleMgr.ins().getLv() && this.#dayReached(id);
    });
  }

  #dayReached(funcId: number): boolean {
    return this.#get(funcId, 'open_day', 0) <= KaifuActivityMgr.ins().getOpenServerDays();
  }
  #get<T>(funcId: number, column: string, none: T): T {
    return this.col(TABLE, funcId, column, none);
  }
}
