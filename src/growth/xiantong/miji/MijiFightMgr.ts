import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

export type ChestFightLog = Messages['ChestFightLogNty']['logs'][number];

/** The plunder fight for books. pending: all but its log */
export class MijiFightMgr {
  static ins = singleState(() => new MijiFightMgr());
  private logs: readonly ChestFightLog[] = [];
  private isFromArena = false;

  setLogInfos(logs: readonly ChestFightLog[]): void {
    this.logs = logs;
  }
  getLogInfos(): readonly ChestFightLog[] {
    return this.logs;
  }
  /** The books that can be won now. */
  getMijiIds(): readonly number[] {
    return [];
  }
  /** The player came by the arena, and goes back there. */
  setIsFromArena(isFromArena: boolean): void {
    this.isFromArena = isFromArena;
  }
  getIsFromArena(): boolean {
    return this.isFromArena;
  }
  clear(): void {
    this.logs = [];
    this.isFromArena = false;
  }
  update_1s(_dt: number): void {}
}
