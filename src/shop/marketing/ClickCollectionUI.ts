/*
 * Fits the shared gift panel to the favourites gift: reward from row 1 of the table, taken flag
 * from the manager, claim by request and close.
 */
import type { ClaimState } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import * as Net from '../../ids/netMessages';
import { MarketingActivityCfg } from './MarketingActivityCfg';
import { MarketingActivityMgr } from './MarketingActivityMgr';
import { giftState, MarketingGiftUI } from './MarketingGiftUI';

/** The gift for keeping the game among one’s favourites, which nobody checks. */
export class ClickCollectionUI extends MarketingGiftUI {
  readonly pskinName = 'clickCollectionUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_ACTIVITY_onCollectionGiftInfoNty];
  protected override get reward(): RewardList {
    return MarketingActivityCfg.ins().getCollectionReward(1);
  }
  protected override get state(): ClaimState {
    // The condition counts as met from the start, so the state is never 'locked': undrawn gives
    // 'ready', drawn gives 'taken'.
    return giftState(true, MarketingActivityMgr.ins().isDrawCollectionGift());
  }
  protected override get todo(): undefined {
    // Nothing to ask for, so refresh passes no `notYet` part to showClaim.
    return undefined;
  }
  protected override claim(): void {
    this.claimAndClose(Net.NetMsg_ACTIVITY_GetCollectionGift, undefined);
  }
}
