import { BagCfg } from '../../../common/item/BagCfg';
import type { ItemRecord } from '../../../common/item/records';
import { listPrizes } from './listPrizes';
import { Panel_TreasureGetRewardUI } from '../../../ids/panels';

/** `COMMON_REWARD_ID` of the panel: nothing can be drawn again from there. */
const COMMON = 0;

/** Lists the prizes of a game that has its own request. */
export function showPrizes(prizes: readonly ItemRecord[]): void {
  const gainTipsNty = prizes.map((prize) => ({ quality: BagCfg.ins().getItemQuality(prize.itemId), equipSrc: 0, ...prize }));
  listPrizes(Panel_TreasureGetRewardUI, { activityId: COMMON, gainTipsNty });
}
