import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** Five dice that are thrown for a good combination. */
export class LuckyDiceMgr {
  static ins = singleState(() => new LuckyDiceMgr());
  private info = SN.PBMSG('LuckDiceNty');

  clear(): void {
    this.info = SN.PBMSG('LuckDiceNty');
  }
  setInfo(info: Messages['LuckDiceNty']): void {
    this.info = info;
  }
  /** Throws that are left today. */
  getCount = (): number => this.info.availableCnt;
  /** Single dice that were thrown again, for gold, in this throw. */
  getChangeCount = (): number => this.info.haveChangedCount;
  getNumList = (): readonly number[] => this.info.numList;
  /** 1 is the best combination; 0 before a throw. */
  getDiceType = (): number => this.info.diceType;
  isCanStart = (): boolean => this.getDiceType() === 0;
}
