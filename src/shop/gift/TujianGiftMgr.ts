import { Activity_KaifuTujianGift } from '../../ids/activities';
import { single } from '../../platform/single';
import { BoughtGifts } from './BoughtGifts';
import { TujianGiftCfg } from './TujianGiftCfg';

/** What the player has bought of the packs around the cards of the tujian. */
export class TujianGiftMgr extends BoughtGifts {
  static ins = single(() => new TujianGiftMgr(Activity_KaifuTujianGift, TujianGiftCfg.ins));

  initTujianGift = (ids: readonly number[]): void => this.init(ids);
  isInTujianGift = (id: number): boolean => this.has(id);
  isGetAllTujianGift = (): boolean => this.hasAll();
}
