/*
 * Ties the totem activity to its pack table and gives the inherited bookkeeping names of its own.
 */
import { Activity_KaifuTotemGift } from '../../ids/activities';
import { single } from '../../platform/single';
import { BoughtGifts } from './BoughtGifts';
import { TotemGiftCfg } from './TotemGiftCfg';

/** What the player has bought of the packs around totems. */
export class TotemGiftMgr extends BoughtGifts {
  /**
   * `TotemGiftCfg.ins` goes in uncalled, as a getter rather than an instance.
   */
  static ins = single(() => new TotemGiftMgr(Activity_KaifuTotemGift, TotemGiftCfg.ins));

  initTotemGift = (ids: readonly number[]): void => this.init(ids);
  isInTotemGift = (id: number): boolean => this.has(id);
  isGetAllTotemGift = (): boolean => this.hasAll();
}
