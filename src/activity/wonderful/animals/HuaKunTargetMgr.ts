import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** Targets on the way to the kun. pending: whether they run and are reached */
export class HuaKunTargetMgr {
  static ins = singleState(() => new HuaKunTargetMgr());
  private readonly taken = new TakenList();
  private progress = new Map<number, number>();

  clear(): void {
    this.taken.clear();
    this.progress.clear();
  }
  initInfo({ gifts, infos }: Messages['HuakunMubiaoNty']): void {
    this.taken.init(gifts);
    this.progress = PbUtil.KvArray2Map(infos);
  }
  isGot = (id: number): boolean => this.taken.has(id);
  getProgress = (targetType: number): number => this.progress.get(targetType) ?? 0;
}
