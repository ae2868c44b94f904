import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

export type MineContendLog = Messages['ViewMineContendLogRes']['logs'][number];

/** The spirit mines. pending: all but the log of contests */
export class LingmaiMgr {
  static ins = singleState(() => new LingmaiMgr());
  private logs: readonly MineContendLog[] = [];

  setLogInfos(logs: readonly MineContendLog[]): void {
    this.logs = logs;
  }
  getLogInfos(): readonly MineContendLog[] {
    return this.logs;
  }
  clear(): void {
    this.logs = [];
  }
}
