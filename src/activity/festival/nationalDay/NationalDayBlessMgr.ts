import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The blessing that the player gave last, and how many today. */
export class NationalDayBlessMgr {
  static ins = singleState(() => new NationalDayBlessMgr());
  private gameData = SN.PBMSG('GuoqingZhufuNty');

  clear(): void {
    this.gameData = SN.PBMSG('GuoqingZhufuNty');
  }
  initData(data: Messages['GuoqingZhufuNty']): void {
    this.gameData = data;
  }
  /** The chosen blessing, from 1 on. */
  getSelectIdx = (): number => this.gameData.stateIdx || 1;
  getUsedCount = (): number => this.gameData.count || 0;
}
