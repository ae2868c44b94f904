/*
 * Ties the purchase record of BoughtGifts to one activity and its table, and offers `init`, `has`
 * and `hasAll` under names of its own.
 */
import { Activity_KaifuGodEquipGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { BoughtGifts } from '../../../shop/gift/BoughtGifts';
import { GodEquipGiftCfg } from './GodEquipGiftCfg';

/** What the player has bought of the packs of god equipment. */
export class GodEquipGiftMgr extends BoughtGifts {
  /**
   * `GodEquipGiftCfg.ins` is passed uncalled, so the table is not fetched on this line.
   */
  static ins = single(() => new GodEquipGiftMgr(Activity_KaifuGodEquipGift, GodEquipGiftCfg.ins));

  initGodEquipGift = (ids: readonly number[]): void => this.init(ids);
  isInGodEquipGift = (id: number): boolean => this.has(id);
  isGetAllGodEquipGift = (): boolean => this.hasAll();
}
