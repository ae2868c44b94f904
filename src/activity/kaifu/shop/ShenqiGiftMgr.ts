import { Activity_KaifuShenqiGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { BoughtGifts } from '../../../shop/gift/BoughtGifts';
import { ShenqiGiftCfg } from './ShenqiGiftCfg';

/** What the player has bought of the packs around the divine artifacts. */
export class ShenqiGiftMgr extends BoughtGifts {
  static ins = single(() => new ShenqiGiftMgr(Activity_KaifuShenqiGift, ShenqiGiftCfg.ins));

  initShenqiGift = (ids: readonly number[]): void => this.init(ids);
  isInShenqiGift = (id: number): boolean => this.has(id);
  isGetAllShenqiGift = (): boolean => this.hasAll();
}
