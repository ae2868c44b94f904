import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** On how many days the player has recharged. */
export class WonderfulContinueRechMgr {
  static ins = singleState(() => new WonderfulContinueRechMgr());
  private info = SN.PBMSG('WonderfulContinuousRechargeInfo');

  clear(): void {
    this.info = SN.PBMSG('WonderfulContinuousRechargeInfo');
  }
  initInfo(info: Messages['WonderfulContinuousRechargeInfo']): void {
    this.info = info;
  }
  /** In yuan. */
  getRmb = (): number => this.info.rmb;
  /** The longest run of days so far, by which the rewards go. */
  getMaxDay = (): number => this.info.maxDay;
  getDay = (): number => this.info.day;
  isGot = (id: number): boolean => this.info.gifts.includes(id);
}
