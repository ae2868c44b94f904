import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';

type Placed = Messages['HuanjingMonopolyRewardNty']['rewards'];

/** Where the player's piece stands in the huanjing monopoly. */
export class MonopolyMgr {
  static ins = singlePerLogin(() => new MonopolyMgr());
  private pos = 1;
  private dice = 0;
  /** What the server has put onto cells, by their numbers. */
  private readonly rewardData = new Map<number, Placed[number]['reward']>();

  /** Forgets the rewards; the piece stays where it is. */
  clear(): void {
    this.rewardData.clear();
  }
  initData(index: number, dice: number): void {
    this.pos = index;
    this.dice = dice;
  }
  /** Puts rewards onto cells; the other cells keep theirs. */
  initRewardData(rewards: Placed | undefined): void {
    for (const { index, reward } of rewards ?? []) this.rewardData.set(index, reward);
  }
  getPos = (): number => this.pos;
  /** The face of the last throw; 0 before the first. */
  getDice = (): number => this.dice;
  getRewardByIndex(index: number): [itemId: number, count: number] | undefined {
    const first = this.rewardData.get(index)?.[0];
    return first && [first.ck, first.cv];
  }
}
