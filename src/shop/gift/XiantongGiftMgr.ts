/*
 * Ties the xiantong activity to its pack table and forwards three named calls to the inherited
 * bookkeeping.
 */
import { Activity_KaifuXiantongGift } from '../../ids/activities';
import { single } from '../../platform/single';
import { BoughtGifts } from './BoughtGifts';
import { XiantongGiftCfg } from './XiantongGiftCfg';

/** What the player has bought of the packs around the xiantong. */
export class XiantongGiftMgr extends BoughtGifts {
  /**
   * Passes the getter `XiantongGiftCfg.ins` itself, not the table object.
   */
  static ins = single(() => new XiantongGiftMgr(Activity_KaifuXiantongGift, XiantongGiftCfg.ins));

  initXiantongGift = (ids: readonly number[]): void => this.init(ids);
  isInXiantongGift = (id: number): boolean => this.has(id);
  isGetAllXiantongGift = (): boolean => this.hasAll();
}
