import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type State = Messages['GoldEggNty'];
const noEggs = (): State => ({ gold: 0, totalCount: 0, usedCount: 0, indexList: [] });

/** Gold eggs that the player has broken, and may break. */
export class BreakGoldEggMgr {
  static ins = singleState(() => new BreakGoldEggMgr());
  private state = noEggs();

  clear(): void {
    this.state = noEggs();
  }
  initData(gold: number, totalCount: number, usedCount: number, indexList: number[]): void {
    this.state = { gold, totalCount, usedCount, indexList };
  }
  /** Gold that was spent since these eggs were laid out. */
  getGold = (): number => this.state.gold;
  getTotalCount = (): number => this.state.totalCount;
  getUsedCount = (): number => this.state.usedCount;
  getLeftCount = (): number => this.state.totalCount - this.state.usedCount;
  /** The places of broken eggs. */
  getBreakArr = (): readonly number[] => this.state.indexList;
}
