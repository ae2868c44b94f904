import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { TakenList } from '../../../common/claim/TakenList';
import { getDiffDays } from '../../../common/dateTexts';
import { Activity_KaifuHuaKunTarget } from '../../../ids/activities';
import { Func_HuaKunTarget } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { HuaKunTargetCfg, Target_All } from './HuaKunTargetCfg';

/** How far the player is with the daily targets while kun awake. */
export class HuaKunTargetMgr {
  static ins = singleState(() => new HuaKunTargetMgr());
  private readonly gifts = new TakenList();
  private readonly targetInfos = new Map<number, number>();

  clear(): void {
    this.gifts.clear();
    this.targetInfos.clear();
  }
  /** The server tells the progress of the types that have changed. */
  initInfo({ gifts, infos }: Messages['HuakunMubiaoNty']): void {
    this.gifts.init(gifts);
    for (const { ck, cv } of infos) this.targetInfos.set(ck, cv);
  }
  getTargetFinished = (targetType: number): number => this.targetInfos.get(targetType) ?? 0;
  isInGotReward = (id: number): boolean => this.gifts.has(id);
  isCanGetReward(id: number): boolean {
    const cfg = HuaKunTargetCfg.ins();
    return this.getTargetFinished(cfg.getTargetType(id)) >= (cfg.getTargetCond(id) || 1);
  }
  /** The rewards of all days are taken, but for the last one, which asks for this. */
  isGotAllReward(): boolean {
    const cfg = HuaKunTargetCfg.ins();
    const others = cfg.getAllIdsByPlanId(cfg.getPlan()).filter((id) => cfg.getTargetType(id) !== Target_All);
    return this.gifts.hasAll(others);
  }
  /** The day of the activity: 1 on the first. */
  getCurOpenDay = (): number =>
    getDiffDays(KaifuActivityMgr.ins().getActivityStartTime(Activity_KaifuHuaKunTarget), NetTimer.ins().getServerTime()) + 1;
  /** The targets of today. */
  getCurTaskId = (plan: number): number[] => HuaKunTargetCfg.ins().getAllIds(plan, this.getCurOpenDay());
  isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_HuaKunTarget) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuHuaKunTarget);
}
