import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

const NONE = -1;
const makeState = () => ({ buyCount: 0, totalCount: 0, usedCount: 0, rw: [] as readonly Messages['CommonKV1'][], treasureIndex: NONE });

/** The digs of the player, and what they have brought to light. */
export class FootPrintTreasureMgr {
  static ins = singleState(() => new FootPrintTreasureMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initData(buyCount: number, totalCount: number, usedCount: number, reward: readonly Messages['CommonKV1'][]): void {
    this.state = { ...this.state, buyCount, totalCount, usedCount, rw: reward };
  }

  /** Digs that can still be bought. */
  getBuyCount = (): number => this.state.buyCount;
  getTotalCount = (): number => this.state.totalCount;
  getUsedCount = (): number => this.state.usedCount;
  getLeftCount = (): number => this.state.totalCount - this.state.usedCount;
  /** The treasure of that cell, -1 while nobody has dug there. */
  getReward = (index: number): number => Number(this.state.rw.find(({ ck }) => ck === index)?.cv ?? NONE);
  isGot = (rewardId: number): boolean => this.state.rw.some(({ cv }) => cv === rewardId);

  /** The cell that was dug last turns over when it is drawn next. */
  setTreasureIndex(index: number): void {
    this.state.treasureIndex = index;
  }
  resumeTreasureIndex(): void {
    this.state.treasureIndex = NONE;
  }
  isAnimate = (index: number): boolean => this.state.treasureIndex === index;
}
