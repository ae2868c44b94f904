import type { AttrPair } from '../../common/growth/fcSums';
import { isCovered } from '../../common/growth/Line';
import type { Messages } from '../../ids/messages';
import { singlePerRole, singleState } from '../../platform/single';
import { ChangeFateCfg } from './ChangeFateCfg';
import { PetDestinyUtil } from './PetDestinyUtil';

type FateInfo = Messages['TmChangeFateInfo'];

/** How many fates can be kept from changing. */
export const MAX_LOCKS = 2;
const nothing = (): FateInfo => ({ lv: 0, energy: 0, curFates: [], newFates: [] });
/** The locked fates, by their index. Only this client knows them, until the next change. */
const locked = singlePerRole(() => new Set<number>());

/** The values of the four fates, those of the last change, and how far fate has been broken through. */
export class ChangeFateMgr {
  static ins = singleState(() => new ChangeFateMgr());
  private changeFateInfo = nothing();

  clear(): void {
    this.changeFateInfo = nothing();
  }
  initChangeFateInfo(_auxType: number, info: FateInfo | null | undefined): void {
    this.changeFateInfo = info ?? nothing();
  }

  getLv(): number {
    return this.changeFateInfo.lv;
  }
  getEnergy(): number {
    return this.changeFateInfo.energy;
  }
  getCurFates(): readonly number[] {
    return this.changeFateInfo.curFates;
  }
  /** The new fates, which wait to be saved. */
  getNextFates(): readonly number[] {
    return this.changeFateInfo.newFates;
  }

  getLockIds(): number[] {
    return [...locked()].toSorted((a, b) => a - b);
  }
  getLockCount(): number {
    return locked().size;
  }
  setLock(index: number, on: boolean): void {
    if (on) locked().add(index);
    else locked().delete(index);
  }
  getLock(index: number): boolean {
    return locked().has(index);
  }

  checkFateIsEnough(threshold: number): boolean {
    const fates = this.getCurFates();
    return fates.length > 0 && fates.every((value) => value >= threshold);
  }
  canChange(): boolean {
    return isCovered([[ChangeFateCfg.ins().getChangeFateItemId(), ChangeFateCfg.ins().getChangeFateItemCost()]]);
  }
  /** There is energy for the next break; each takes some. */
  hasEnergy(): boolean {
    const need = ChangeFateCfg.ins().getEnergyCost(this.getLv());
    return need > 0 && this.getEnergy() >= need;
  }
  canBreak(): boolean {
    const cfg = ChangeFateCfg.ins();
    const lv = this.getLv();
    return lv < cfg.getFateMaxLv() && this.hasEnergy() && this.checkFateIsEnough(cfg.getBreakCond(lv));
  }

  getChangeFateTotalFc(): number {
    return PetDestinyUtil.calFc(ChangeFateCfg.ins().getAttrs(this.getCurFates()));
  }
  getShowAttrs(): AttrPair[] {
    return PetDestinyUtil.merge(ChangeFateCfg.ins().getAttrs(this.getCurFates()));
  }
}
