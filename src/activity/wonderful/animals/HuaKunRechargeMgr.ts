import { FuncMgr } from '../../../app/FuncMgr';
import { TakenList } from '../../../common/claim/TakenList';
import { Activity_KaifuHuaKunRecharge } from '../../../ids/activities';
import { Func_HuaKunRecharge } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { HuaKunRechargeCfg } from './HuaKunRechargeCfg';

/** What was recharged while kun awake, and which of its rewards are taken. */
export class HuaKunRechargeMgr {
  static ins = singleState(() => new HuaKunRechargeMgr());
  private rmb = 0;
  private readonly gifts = new TakenList();

  clear(): void {
    this.rmb = 0;
    this.gifts.clear();
  }
  initInfo({ rmb, gifts }: Messages['GenerateTotalRechargeNty']): void {
    this.rmb = rmb;
    this.gifts.init(gifts);
  }
  /** Yuan. */
  getRechargeRmb = (): number => this.rmb;
  isInGotReward = (id: number): boolean => this.gifts.has(id);
  /** Enough was recharged for the reward, whether or not it is taken. */
  isCanGetReward = (id: number): boolean => this.rmb >= (HuaKunRechargeCfg.ins().getRechargeLimit(id) ?? Infinity);
  isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_HuaKunRecharge) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuHuaKunRecharge);
}
