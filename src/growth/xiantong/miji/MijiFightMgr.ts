import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

export type ChestFightLog = Messages['ChestFightLogNty']['logs'][number];

/** The plunder fight for books. pending: all but its log */
export class MijiFightMgr {
  static ins = singleState(() => new MijiFightMgr());
  private logs: readonly ChestFightLog[] = [];

  setLogInfos(logs: readonly ChestFightLog[]): void {
    this.logs = logs;
  }
  getLogInfos(): readonly ChestFightLog[] {
    return this.logs;
  }
  clear(): void {
    this.logs = [];
  }
  update_1s(_dt: number): void {}
}
