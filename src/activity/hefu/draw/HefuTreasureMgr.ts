import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The wheel of a merged server. */
export class HefuTreasureMgr {
  static ins = singleState(() => new HefuTreasureMgr());
  private last?: Messages['XunbaoNty'];

  clear(): void {
    delete this.last;
  }
  initData(data: Messages['XunbaoNty']): void {
    this.last = data;
  }
  /** Free draws, as the server last said. */
  getRemainFree(): number {
    return this.last?.remainFree ?? 0;
  }
}
