/*
 * Keeps the latest recharge info for the stones and answers from it. setInfo() replaces the whole
 * message, and one made by SN.PBMSG stands in before the first arrives and after clear().
 */
import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** Coloured stones for what is recharged. */
export class ColorStoneMgr {
  static ins = singleState(() => new ColorStoneMgr());
  private info = SN.PBMSG('WonderfulTotalRechargeInfo');

  clear(): void {
    this.info = SN.PBMSG('WonderfulTotalRechargeInfo');
  }
  setInfo(info: Messages['WonderfulTotalRechargeInfo']): void {
    this.info = info;
  }
  /** In yuan. */
  getRmb = (): number => this.info.rmb;
  isGot = (id: number): boolean => this.info.gifts.includes(id);
}
