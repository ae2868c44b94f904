import { Activity_KaifuTiannvSkinGift } from '../../ids/activities';
import { single } from '../../platform/single';
import { BoughtGifts } from './BoughtGifts';
import { TiannvSkinGiftCfg } from './TiannvSkinGiftCfg';

/** What the player has bought of the packs around the looks of the heavenly maid. */
export class TiannvSkinGiftMgr extends BoughtGifts {
  static ins = single(() => new TiannvSkinGiftMgr(Activity_KaifuTiannvSkinGift, TiannvSkinGiftCfg.ins));

  initTiannvSkinGift = (ids: readonly number[]): void => this.init(ids);
  isInTiannvSkinGift = (id: number): boolean => this.has(id);
  isGetAllTiannvSkinGift = (): boolean => this.hasAll();
}
