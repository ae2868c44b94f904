import { TakenList } from '../../../common/claim/TakenList';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { JZWDCfg } from './JZWDCfg';

/** The player who holds a floor, and whom he has with him. */
export type Holder = Messages['JiuzhouInfoNty']['info'][number];
const nothing = () => ({ passed: 0, holders: [] as readonly Holder[], times: 0, buyCount: 0, resetCount: 0 });

/** How far the role is in the tower of the nine provinces. */
export class JZWDMgr {
  static ins = singleState(() => new JZWDMgr());
  private info = nothing();
  private readonly drawn = new TakenList();

  clear(): void {
    this.info = nothing();
    this.drawn.clear();
  }
  /** The highest stage passed, 0 for none. */
  getPassGuanqiaId(): number {
    return this.info.passed;
  }
  setPassGuanqiaId(stage: number): void {
    this.info.passed = stage;
  }
  /** The stage to fight next; after the last one that one. */
  getCurGuanqiaId(): number {
    const { passed } = this.info;
    return passed >= JZWDCfg.ins().getMaxGuanqiaId() ? passed : passed + 1;
  }
  hasFinallyGuanqiaPass(stage: number): boolean {
    return stage <= this.info.passed;
  }

  setInfos(holders: readonly Holder[]): void {
    this.info.holders = holders;
  }
  getRoleInfo(floor: number): Holder | undefined {
    return this.info.holders.find(({ layer }) => layer === floor);
  }
  getBattleInfo(floor: number): Holder['battle'] {
    return this.getRoleInfo(floor)?.battle ?? [];
  }
  /** The floor's holder is shown: the server tells of him when the role stands before him. */
  canShowRoleInfo(floor: number): boolean {
    return this.getCurGuanqiaId() >= JZWDCfg.ins().getLastGuanqiaId(floor);
  }

  setRewardList(floors: readonly number[]): void {
    this.drawn.init(floors);
  }
  isInRewardList(floor: number): boolean {
    return this.drawn.has(floor);
  }
  isFloorPassed(floor: number): boolean {
    const last = JZWDCfg.ins().getLastGuanqiaId(floor);
    return last > 0 && this.info.passed >= last;
  }
  canRewardDraw(floor: number): boolean {
    return !this.isInRewardList(floor) && this.isFloorPassed(floor);
  }

  /** Challenges left today, and those that were bought. */
  getTimes(): number {
    return this.info.times;
  }
  setTimes(times: number): void {
    this.info.times = times;
  }
  getBuyCount(): number {
    return this.info.buyCount;
  }
  setBuyCount(count: number): void {
    this.info.buyCount = count;
  }
  getResetCount(): number {
    return this.info.resetCount;
  }
  setResetCount(count: number): void {
    this.info.resetCount = count;
  }
  /** How often the role may still ask for other opponents. */
  getHasCount(): number {
    return GlobalUtil.ins().getValue('jzwd_refresh_opponent_times') - this.info.resetCount;
  }
}
