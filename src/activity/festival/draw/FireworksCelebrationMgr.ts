import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Logs = Messages['ViewCelebrationLotteryLogRes']['logs'];

/** Fireworks that may win a share of the jackpot. pending: the draws, and the texts of the records */
export class FireworksCelebrationMgr {
  static ins = singleState(() => new FireworksCelebrationMgr());
  private jackpot = 0;
  private records: Logs = [];

  clear(): void {
    this.jackpot = 0;
    this.records = [];
  }
  getJackpot = (): number => this.jackpot;
  setJackpot(jackpot: number): void {
    this.jackpot = jackpot;
  }
  /** Who won a share, the newest first. */
  setLuckyRecords(logs: Logs): void {
    this.records = logs.filter(({ special }) => special).sort((a, b) => b.addTime - a.addTime);
  }
  getLuckyRecords = (): Logs => this.records;
}
