import type { ItemRecord } from '../../../common/item/records';
import { listPrizes } from './listPrizes';
import { Panel_TreasureGetRewardUI } from '../../../ids/panels';

/** `COMMON_REWARD_ID` of the panel: nothing can be drawn again from there. */
const COMMON = 0;

/** Lists the prizes of a game that has its own request. */
export function showPrizes(prizes: readonly ItemRecord[]): void {
  listPrizes(Panel_TreasureGetRewardUI, { activityId: COMMON, gainTipsNty: prizes });
}
