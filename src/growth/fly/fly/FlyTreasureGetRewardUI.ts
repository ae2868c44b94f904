/*
 * Offers another draw from the prize wheel after the prizes are shown. Price and request use the
 * same activity id and the same gold cost type, so what is quoted matches what is asked for.
 */
import { DrawAgainUI } from '../../../activity/base/draw/DrawAgainUI';
import { drawOnce } from '../../../activity/base/draw/Playback';
import { TreaMgr } from '../../../activity/base/draw/TreaMgr';
import type { ItemRecord } from '../../../common/item/records';
import { DrawCost_Gold } from '../../../ids/drawCosts';
import { NetMsg_ACTIVITY_onTreasureAward } from '../../../ids/netMessages';

/** The prizes of the wheel for equipment of the ascension. */
export class FlyTreasureGetRewardUI extends DrawAgainUI<{ activityId: number; gainTipsNty: readonly ItemRecord[] }> {
  protected priceOf(count: number): number | undefined {
    // A cost of 0 becomes undefined, so it is not passed on as a price.
    return TreaMgr.ins().getCost(this.data.activityId, DrawCost_Gold, count) || undefined;
  }
  protected ask(count: number): void {
    drawOnce(NetMsg_ACTIVITY_onTreasureAward, { activityId: this.data.activityId, param1: DrawCost_Gold, param2: count });
  }
}
