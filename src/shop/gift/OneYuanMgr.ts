import { Activity_KaifuOneYuanGift } from '../../ids/activities';
import { single } from '../../platform/single';
import { CommonGiftMgr } from './CommonGiftMgr';
import { OneYuanCfg } from './OneYuanCfg';

/** The boxes for one yuan that the player has bought. */
export class OneYuanMgr {
  static ins = single(() => new OneYuanMgr());

  isGot = (id: number): boolean => CommonGiftMgr.ins().isInCommonGift(Activity_KaifuOneYuanGift, id);
  isGetAllGift = (): boolean => this.isGot(OneYuanCfg.ins().getEightId()) || OneYuanCfg.ins().getAllIds().every(this.isGot);
  /** One of the eight boxes is bought, so the one that stands for all of them is no longer sold. */
  isGotEight = (): boolean => [...OneYuanCfg.ins().getAllIds(), OneYuanCfg.ins().getEightId()].some(this.isGot);
}
